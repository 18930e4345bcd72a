namespace Pao.Goos.Forest;

/// <summary>Sturdy bumps a grumpy rock: crack. She bumps it again: crumbs.</summary>
sealed class Forest04 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        level.Rock("rock").blocker = Daisies(level);
        level.Rock("rock-2");
        level.Riddle.Extras.Add("rock-2"); // the crystal's
    }

    /// <summary>They grow right behind the rock, and duck away when it breaks.</summary>
    static GameObject Daisies(LevelBuilder level)
    {
        GameObject row = level.Scene.Add("daisies", level.Things);
        Vector2[] rock = level.Plan.Line("rock");
        for (int i = 0; i < 4; i++)
        {
            GameObject daisy = level.Scene.Add("daisy", row);
            Vector2 place = Vector2.Lerp(rock[0], rock[^1], 0.14f + 0.24f * i) + new Vector2(1.15f, 0);
            (daisy.Layer, daisy.Position) = (GooLayers.Wall, new Vector3(place, 0));
            daisy.Add(new CircleCollider2D { Radius = 0.3f });
            level.Look("daisy", daisy).LocalAngle = 40 * i;
        }
        return row;
    }
}
