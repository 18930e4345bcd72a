namespace Pao.Games.Birthday;

/// <summary>The group of the mixer that the turntables sound through, and what can be done to it.</summary>
static class DiscoSound
{
    const string Name = "Disco", Echo = "Echo", Flange = "Flange", Distortion = "Distortion";

    static readonly Curve echoes = Curve.Through((0, 0), (0.1f, 0), (1, 0.75f)),
        sweeps = Curve.Through((0, 0), (0.1f, 0), (1, 0.7f)),
        growls = Curve.Through((0, 0), (0.1f, 0), (1, 0.5f));

    public static Bus Group => World.Current.Mixer.FindBus(Name) ?? Add(World.Current.Mixer);

    /// <summary>Each from 0 to 1.</summary>
    public static void Set(float echo, float flange, float distortion)
    {
        MixerParameters mixer = World.Current.Mixer.Parameters;
        (mixer[Echo], mixer[Flange], mixer[Distortion]) = (echoes.Evaluate(echo), sweeps.Evaluate(flange), growls.Evaluate(distortion));
    }

    static Bus Add(Mixer mixer)
    {
        // An echo on every second beat.
        var echo = new Echo { Delay = 60 / 116f, Feedback = 0.35f };
        var flange = new Flange { Speed = 0.5f };
        var distortion = new Distortion();
        Bus bus = mixer.AddBus(Name);
        bus.Effects = [distortion, flange, echo];
        mixer.Parameters.Add(Echo, 0, amount => echo.Amount = amount);
        mixer.Parameters.Add(Flange, 0, amount => flange.Amount = amount);
        mixer.Parameters.Add(Distortion, 0, amount => distortion.Amount = amount);
        return bus;
    }
}
