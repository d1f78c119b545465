// A full phone can't renew its browser. The app needs what browsers learnt from 2020 to 2022.
{
  const teach = (holder, skills) => {
    for (const name in skills)
      if (!holder[name])
        Object.defineProperty(holder, name, { value: skills[name], configurable: true, writable: true });
  };
  teach(Array.prototype, {
    at(place) {
      return this[place < 0 ? this.length + place : place];
    },
    findLast(test) {
      return this[this.findLastIndex(test)];
    },
    findLastIndex(test) {
      let place = this.length - 1;
      while (place >= 0 && !test(this[place], place, this)) place -= 1;
      return place;
    },
  });
  teach(String.prototype, {
    replaceAll(old, other) {
      return this.split(old).join(other);
    },
  });
  teach(Object, { hasOwn: (holder, name) => Object.prototype.hasOwnProperty.call(holder, name) });
  teach(window, { structuredClone: (data) => JSON.parse(JSON.stringify(data)) });
}
