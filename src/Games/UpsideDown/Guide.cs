namespace Pao.Games.UpsideDown;

/// <summary>Knows on which side it is better at present: for whoever tries the game.</summary>
public sealed class Guide : Component
{
    const float Ahead = 5.5f, Passed = -1;

    public required EndlessRunnerPlayerController player;
    public required EndlessRunnerController game;

    public Hint? NextMove() => new Hint(player.rigidbodies[0].GameObject);

    /// <summary>Looks at the next thing only, and finds nothing wrong with where he is when there is none.</summary>
    public void Play(PlayingChild child)
    {
        for (int i = 0; i < 20 && this != null; i++)
        {
            if (FindNext() is { } next && next.Position.Y > 0 != player.flipped == next.Name.Contains(EndlessRunnerObject.Pickable))
            {
                child.Touch(Screen.Size / 2);
                child.Wait(0.6f);
            }
            child.Wait(0.1f);
        }
    }

    GameObject? FindNext()
    {
        float here = player.Position.X;
        return game.objectSpawnPoints.SelectMany(place => place.Children)
            .Where(thing => thing.Position.X > here + Passed && thing.Position.X < here + Ahead).MinBy(thing => thing.Position.X);
    }
}
