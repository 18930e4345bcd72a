namespace Pao.Games.Band;

/// <summary>
/// Three musicians who play whatever they are given. Each has an own part of the one song, for every instrument, and all parts follow the
/// master track.
/// </summary>
public sealed class BandGameManager : Component
{
    /// <summary>How far beside a musician, below and above the feet, an instrument may be let go to be taken.</summary>
    const float Beside = 2.2f, Below = -0.6f, Above = 5.5f;

    public required AudioSource master, audio1, audio2, audio3;

    /// <summary>What a finger carries away from a musician, by the instrument's number.</summary>
    public List<GameObject> instrumentPrefabs = [];

    /// <summary>The parts for ukulele, accordion and violin, one for each musician.</summary>
    public required List<Clip> instrument1_Clips, instrument2_Clips, instrument3_Clips;

    public List<MusicianManager> musicians = [];

    public int Playing => musicians.Count(musician => SourceOf(musician).IsPlaying);

    public AudioSource SourceOf(MusicianManager musician) => musician.id switch { 1 => audio1, 2 => audio2, _ => audio3 };

    /// <summary>An instrument was let go: whoever stands there takes it, and lays down the one before.</summary>
    public void Drop(Vector3 place, int instrument)
    {
        MusicianManager nearest = musicians.MinBy(musician => MathF.Abs(musician.Position.X - place.X))!;
        Vector3 way = place - nearest.Position;
        if (MathF.Abs(way.X) > Beside || way.Y is < Below or > Above) return;
        AudioSource source = SourceOf(nearest);
        source.Clip = PartsFor(instrument)[nearest.id - 1];
        source.PlayInStepWith(master);
        nearest.Hold(instrument, master.Time);
    }

    /// <summary>Pauses a musician, or lets them go on where the others are by now.</summary>
    public void MusicianTouch(MusicianManager musician)
    {
        if (musician.myInstrumentId == MusicianManager.Nothing) musician.Greet();
        else
        {
            TogglePlay(SourceOf(musician));
            musician.character.face.Show(SourceOf(musician).IsPlaying ? Feeling.Joy : Feeling.Calm);
        }
        ToggleAnimation(musician.Animator);
    }

    /// <summary>The finger takes the instrument away.</summary>
    public void MusicianDrag(MusicianManager musician, Gesture gesture)
    {
        if (musician.myInstrumentId == MusicianManager.Nothing) return;
        GameObject copy = instrumentPrefabs[musician.myInstrumentId].Copy(at: musician.Position);
        copy.IsActive = true;
        gesture.Take(copy);
        Silence(musician);
    }

    public void Silence(MusicianManager musician)
    {
        SourceOf(musician).Stop();
        musician.LayDown();
    }

    public void TogglePlay(AudioSource source)
    {
        if (source.IsPlaying) source.Stop();
        else source.PlayInStepWith(master);
    }

    public void ToggleAnimation(Animator animator) => animator.Speed = animator.Speed > 0 ? 0 : 1;

    List<Clip> PartsFor(int instrument) => instrument switch { 0 => instrument1_Clips, 1 => instrument2_Clips, _ => instrument3_Clips };
}
