namespace Pao.Goos.Beach;

/// <summary>A hermit crab fills the door of his house. He is ticklish at both ends: claw outside, tail in his parlour.</summary>
sealed class Beach08 : Level
{
    public override void Build(LevelBuilder level)
    {
        GameObject hermit = level.Door("hermit");
        hermit.Need<DoorScript2>().doorObject = level.Stage.Piece("hermit").Add<AnimationPlayer>(Animate);
        level.Button("button-1", opens: hermit);
        level.LastingButton("button-2", hermit);

        // The tail fills the hall: nobody comes by without tickling it.
        level.Riddle.When(LevelBuilder.Bath, null, (now, _) => now.Do(LatchBuilding.WasPressed("button-2")));
    }

    /// <summary>He curls up into a corner of the doorway.</summary>
    static void Animate(AnimationPlayer player)
    {
        player.Add(Curl("open_door", 1, 0.45f), Curl("close_door", 0.45f, 1)).PlaysByItself = false;

        static Animation Curl(string name, float from, float to) =>
            new Animation(name).Scale("", (0, from), (0.4f, to, Ease.OutBack));
    }
}
