#!/bin/sh
# Makes the app's pictures, sounds and film from the drawings beside this file.
# Needs rsvg-convert, ffmpeg, espeak-ng, node, and the fonts Noto Sans Display and Noto Kufi Arabic.
set -e
cd "$(dirname "$0")"
images=../images
work=$(mktemp -d)
trap 'rm -r "$work"' EXIT

rsvg-convert -w 1024 icon.svg -o $images/icon.png
rsvg-convert -w 48 icon.svg -o $images/favicon.png
rsvg-convert -w 1024 adaptive-icon.svg -o $images/adaptive-icon.png
rsvg-convert -w 96 notice.svg -o $images/notice.png
rsvg-convert -w 800 splash.svg -o $images/splash.png
rsvg-convert -w 700 logo.svg -o "$work/logo.png"
ffmpeg -v error -y -i "$work/logo.png" -q:v 6 $images/logo.jpg
rsvg-convert -w 1600 diploma.svg -o "$work/diploma.png"
ffmpeg -v error -y -i "$work/diploma.png" -q:v 4 $images/diploma.jpg

# Objects that the set of small ones lacks.
for object in kilo fifteen xylophone gnocchi; do
  rsvg-convert -w 256 $object.svg -o "$work/$object.png"
  ffmpeg -v error -y -i "$work/$object.png" -c:v libwebp -quality 80 ../objects/$object.webp
done

node melody.mjs maghrib | ffmpeg -v error -y -f s16le -ar 32000 -ac 1 -i - -b:a 56k ../sounds/dhan_maghrib.mp3
for sound in acierto error; do
  node melody.mjs $sound | ffmpeg -v error -y -f s16le -ar 32000 -ac 1 -i - -b:a 48k $images/$sound.mp3
done

node film.mjs "$work"
for scene in 0 1 2 3 4; do rsvg-convert -w 640 "$work/scene$scene.svg" -o "$work/scene$scene.png"; done
node melody.mjs presentation | ffmpeg -v error -y -f s16le -ar 32000 -ac 1 -i - "$work/music.wav"
# Five scenes of 3.6 seconds, each fading into the next.
ffmpeg -v error -y \
  -loop 1 -t 3.6 -i "$work/scene0.png" -loop 1 -t 3.6 -i "$work/scene1.png" -loop 1 -t 3.6 -i "$work/scene2.png" \
  -loop 1 -t 3.6 -i "$work/scene3.png" -loop 1 -t 3.6 -i "$work/scene4.png" -i "$work/music.wav" \
  -filter_complex "[0][1]xfade=duration=0.6:offset=3[a];[a][2]xfade=duration=0.6:offset=6[b];\
[b][3]xfade=duration=0.6:offset=9[c];[c][4]xfade=duration=0.6:offset=12,format=yuv420p[film];\
[5]afade=out:start_time=14:duration=1.6[music]" \
  -map "[film]" -map "[music]" -t 15.6 -r 25 -c:v libx264 -preset veryslow -crf 26 -c:a aac -b:a 64k \
  -movflags +faststart ../introapp.mp4

node introduction.mjs
node --import tsx culture/draw.mjs

mkdir -p ../videos
for film in $(node vowels.mjs "$work"); do
  for drawing in "$work/$film"-*.svg; do rsvg-convert -w 440 "$drawing" -o "${drawing%.svg}.png"; done
  ffmpeg -v error -y -i "$work/$film-000.png" -c:v libwebp -quality 70 ../videos/$film.webp
  ffmpeg -v error -y -framerate 25 -i "$work/$film-%03d.png" -f s16le -ar 22050 -ac 1 -i "$work/$film.raw" \
    -pix_fmt yuv420p -c:v libx264 -preset veryslow -crf 27 -c:a aac -b:a 48k -movflags +faststart ../videos/$film.mp4
done
