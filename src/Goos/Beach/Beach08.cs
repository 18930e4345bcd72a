namespace Pao.Goos.Beach;

/// <summary>A hermit crab fills the door of his house. He is ticklish at both ends: his claw lies outside, his tail in his parlour.</summary>
sealed class Beach08 : Level
{
    public override void Build(LevelBuilder level)
    {
        GameObject hermit = level.Door("hermit");
        level.Button("button-1", opens: hermit);
        level.LastingButton("button-2", hermit);

        // The tail fills the hall: nobody comes by without tickling it.
        level.Riddle.When(LevelBuilder.Bath, null, (now, _) => now.Do(LatchBuilding.WasPressed("button-2")));
    }
}
