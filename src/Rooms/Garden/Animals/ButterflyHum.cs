namespace Pao.Rooms.Garden;

/// <summary>Sends a butterfly's hum through the mixer's group that can shift its pitch.</summary>
[Requires(typeof(AudioSource))]
public sealed class ButterflyHum : Component
{
    public const string PitchShift = "pitchShift";

    const string Group = "Butterflies";

    protected override void Awake() => Need<AudioSource>().Group = World.Current.Mixer.FindBus(Group) ?? AddGroup(World.Current.Mixer);

    static Bus AddGroup(Mixer mixer)
    {
        var shift = new PitchShift();
        Bus bus = mixer.AddBus(Group);
        bus.Effects = [shift];
        mixer.Parameters.Add(PitchShift, 1, ratio => shift.Ratio = ratio);
        return bus;
    }
}
