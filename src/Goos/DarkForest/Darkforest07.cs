namespace Pao.Goos.DarkForest;

/// <summary>Two small flames can't bear to be alone, and sit in the way. Light them a friend, and off they hop to its side.</summary>
sealed class Darkforest07 : Level
{
    const string Friend = "friend";

    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = 1;
        level.Campfire("campfire");
        level.ColdFire(Friend);
        GameObject friend = level.Things.Find(Friend)!;
        level.Light(friend, 14);
        for (int i = 1; i <= 2; i++)
        {
            string mark = $"flame-{i}", seat = $"seat-{i}";
            FlameScript3 flame = level.Flame(mark);
            level.Riddle.Open(mark, now => now.IsDone(ColdFireBuilding.Burns(Friend)));
            level.Riddle.Extras.Add(mark); // one friend is enough for both
            GameObject sadFace = level.Look("lonely", flame.flameObject);
            sadFace.LocalScale = Vector3.One;
            level.Things.Find(mark)!.Add(new LonelyFlame
            {
                flame = flame,
                friend = friend.Need<FlameScript3>(),
                sadFace = sadFace,
                seat = new Vector3(level.Plan.Spot(seat), 0),
                giggle = level.Sound("plop"),
            });
        }
        level.DryTuft("tuft"); // before the crystal
    }
}
