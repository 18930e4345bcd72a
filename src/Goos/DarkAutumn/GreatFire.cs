namespace Pao.Goos.DarkAutumn;

/// <summary>
/// The camp's own fire. It grows with each trail of lanterns that reaches it. Once it burns as high as it can, everybody cheers, and
/// chestnuts go up like fireworks.
/// </summary>
sealed class GreatFire : Component
{
    const int Chestnuts = 18;
    const float Pause = 0.35f, Flight = 0.8f;

    public required GameObject cold, lit, chestnut;
    public GameObject friends = null!;
    public required ParticleSystem burst;
    public required Clip light, roar, bang;

    float size = 0.25f;
    bool isHigh;

    public static GameObject Build(LevelBuilder level, string mark)
    {
        GameObject fire = level.Thing("great fire", mark), chestnut = level.Look("bush", fire);
        fire.Layer = GooLayers.Wall;
        float radius = level.Plan.Reach(mark);
        fire.Add(new CircleCollider2D { Radius = radius });
        Vector2[] logs = [.. Enumerable.Range(0, 9).Select(i =>
            level.Plan.Spot(mark) + radius * new Vector2(MathF.Cos(i * MathF.Tau / 8), MathF.Sin(i * MathF.Tau / 8)))];
        level.Riddle.AddWalls(() => [logs]);
        (chestnut.IsActive, chestnut.Need<SpriteRenderer>().SortingOrder) = (false, Darkness.PaintOrder + 1);
        ParticleSystem burst = level.Crumbs(level.Scene.Add("burst"), "fireball");
        burst.SortingOrder = Darkness.PaintOrder + 1;
        burst.Speed = (5, 13);
        burst.Lifetime = (0.8f, 1.5f);
        burst.Size = (0.5f, 1.1f);
        GameObject lit = fire.FindAnywhere("great-lit")!;
        level.Light(fire, 34);
        level.Light(lit, 60);
        return fire.Add(new GreatFire
        {
            cold = fire.FindAnywhere("great-cold")!,
            lit = lit,
            chestnut = chestnut,
            burst = burst,
            light = level.Sound("light"),
            roar = level.Sound("sunrise"),
            bang = level.Sound("popcorn"),
        }).GameObject;
    }

    /// <summary>Another trail is here.</summary>
    public void Grow()
    {
        if (isHigh) return;
        (cold.IsActive, lit.IsActive) = (false, true);
        lit.ScaleTo(size += 0.12f, 0.8f, Ease.OutBack);
        Sound.Play(light);
    }

    public void Activate()
    {
        isHigh = friends.IsActive = true;
        (cold.IsActive, lit.IsActive) = (false, true);
        lit.ScaleTo(1, 1.2f, Ease.OutBack);
        Sound.Play(roar);
        StartRoutine(Celebrate());
    }

    /// <summary>It burns on, whatever becomes of the lanterns.</summary>
    public void Deactivate() { }

    IEnumerator<Wait> Celebrate()
    {
        for (int i = 0; i < Chestnuts; i++)
        {
            if (i % 3 == 0)
                foreach (GameObject friend in friends.Children) friend.PunchScale(0.2f, 0.6f);
            StartRoutine(GoUp());
            yield return Wait.Seconds(Pause);
        }
    }

    IEnumerator<Wait> GoUp()
    {
        GameObject nut = chestnut.Copy(GameObject.Parent, Position);
        nut.IsActive = true;
        nut.MoveBy(new Vector3(Chance.Float(-13, 13), Chance.Float(-3, 5), 0), Flight, Ease.OutQuad);
        nut.RotateBy(Chance.Float(-500, 500), Flight);
        yield return Wait.Seconds(Flight);
        burst.GameObject.Position = nut.Position;
        burst.Emit(20);
        Sound.Play(bang);
        nut.Destroy();
    }
}
