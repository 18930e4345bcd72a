namespace Pao.Goos;

/// <summary>Goos' voices echo between stone walls and in pipes.</summary>
static class GooEcho
{
    const string Name = "Goos", Reverb = "GooReverb";
    const float MoveTime = 0.3f;

    static readonly Dictionary<string, float> cleanGooSnapshot = new() { [Reverb] = 0 }, reverbedGooSnapshot = new() { [Reverb] = 0.5f };

    /// <summary>What their voices sound through.</summary>
    public static Bus Group => World.Current.Mixer.FindBus(Name) ?? Add(World.Current.Mixer);

    public static void MoveTo(bool echoes)
    {
        _ = Group; // nobody may have spoken yet
        World.Current.Mixer.Parameters.FadeTo(echoes ? reverbedGooSnapshot : cleanGooSnapshot, MoveTime);
    }

    static Bus Add(Mixer mixer)
    {
        var echo = new Echo { Delay = 0.11f, Feedback = 0.45f };
        Bus bus = mixer.AddBus(Name);
        bus.Effects = [echo];
        mixer.Parameters.Add(Reverb, 0, amount => echo.Amount = amount);
        return bus;
    }
}
