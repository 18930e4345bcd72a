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
            return middle.Add<ParticleSystem>(p =>
            {
                p.Sprite = level.Drawn(piece).Need<SpriteRenderer>().Sprite;
                p.Speed = (3, 9);
                p.Drag = 4;
                p.Lifetime = (0.5f, 1);
                p.Size = (0.3f, 0.8f);
                p.Direction = (0, 360);
                p.Angle = (0, 360);
                p.Spin = (-200, 200);
                p.AlphaOverLife = [1, 1, 0];
                p.PlaysByItself = false;
            });
        }

        /// <summary>Some of what lies about in this world.</summary>
        internal ParticleSystem Litter(GameObject thing) => level.Crumbs(thing, level.HasThing("leaf") ? "leaf" : "flower");
    }
}
