namespace Pao.Games.ChristmasRace;

/// <summary>Trees, lanterns and neighbours beside the road. What has gone by comes again far ahead.</summary>
public sealed class Decoration : Item
{
    public DecorationSpawner _spawner = null!;

    protected override void Leave()
    {
        SortAgain();
        Position = _spawner.RandomPosition();
    }
}
