namespace Pao.Goos;

public static class CrumbsBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>Flies out of a line's middle when something breaks: a piece of the world's things.</summary>
        public ParticleSystem Crumbs(GameObject thing, string piece)
        {
            GameObject middle = level.Scene.Add(piece + "s", thing);
            if (level.Plan.Has(thing.Name)) middle.LocalPosition = new Vector3(level.Plan.Length(thing.Name) / 2, 0, 0);
            return middle.Add(new ParticleSystem
            {
                Sprite = level.Drawn(piece).Need<SpriteRenderer>().Sprite,
                Speed = (3, 9),
                Drag = 4,
                Lifetime = (0.5f, 1),
                Size = (0.3f, 0.8f),
                Direction = (0, 360),
                Angle = (0, 360),
                Spin = (-200, 200),
                AlphaOverLife = [1, 1, 0],
                PlaysByItself = false,
            });
        }

        /// <summary>Some of what lies about in this world.</summary>
        internal ParticleSystem Litter(GameObject thing) => level.Crumbs(thing, level.HasThing("leaf") ? "leaf" : "flower");
    }
}
