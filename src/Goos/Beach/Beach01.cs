namespace Pao.Goos.Beach;

/// <summary>Sturdy naps in a mussel behind a fence. Gooey lies down in the other one: swapped! Gooey slips out.</summary>
sealed class Beach01 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Swappers("mussel-a", "mussel-b");
        level.Pushover("tower", "castle", surprise: "crab-awake");
        level.Riddle.Extras.Add("tower"); // the crystal's
    }
}
