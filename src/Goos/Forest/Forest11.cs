namespace Pao.Goos.Forest;

/// <summary>
/// A giant flower has a cold. Her sneezes blow back everybody but sturdy, who rolls a scarf to her. She falls asleep, the petal that she
/// has lost lets everybody into the bath, and the sun comes up.
/// </summary>
sealed class Forest11 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        BlowerScript flower = level.Blower("flower", "sneeze", exceptSturdy: true, pause: 0.5f);
        GameObject petal = level.Door("petal", staysOpen: true);
        var night = level.Scene.Add(new Sunrise
        {
            flower = flower,
            petal = petal,
            dawn = level.Stage.Piece("dawn"),
            song = level.Sound("sunrise"),
            awake = level.Stage.Piece("calm"),
            asleep = level.Stage.Piece("asleep"),
        });
        level.Stone("scarf", looks: level.Stage.Piece("ball")).Need<StoneScript>().OnArrival.Add(night, n => n.Begin());
        level.Riddle.AddGate("draught", letsThrough: GooKind.Sturdy);
        foreach (string gate in (string[])["draught", "petal"])
            level.Riddle.Open(gate, now => now.IsDone(StoneBuilding.StoneIsThere("scarf")));
        level.Riddle.Extras.UnionWith(["draught", "petal"]); // they see to it that sturdy comes, and bathes afterwards
    }

    sealed class Sunrise : Component
    {
        public required BlowerScript flower;
        public required GameObject petal, awake, asleep, dawn;
        public required Clip song;

        public void Begin()
        {
            flower.Stop();
            petal.Send(Messages.Activate);
            (awake.IsActive, asleep.IsActive, dawn.IsActive) = (false, true, true);
            dawn.FadeTo(0, 0);
            dawn.FadeTo(1, 3, Ease.InOutSine);
            Sound.Play(song);
        }
    }
}
