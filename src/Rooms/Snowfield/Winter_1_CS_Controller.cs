using Microsoft.Xna.Framework.Input;
using Mox.Kaprio.App;

namespace Pao.Rooms.Snowfield;

/// <summary>
/// Deals an animal to each snow pile. A tap on a pile brings its animal up, a tap on footprints shows them on the sign. When all are up,
/// they dive, and others take their places.
/// </summary>
/// <remarks>Names tell what was touched: "SpawnPos" is a pile, "Prints" are footprints, "Winter_Animal" is an animal.</remarks>
[Requires(typeof(AudioSource))]
public sealed class Winter_1_CS_Controller : Component, IHearsTouches
{
    public const int animalPileCount = 4;

    /// <summary>The animator's switch that raises the sign.</summary>
    public const string Toggle = "Toggle";

    const float Rise = 6.5f, RiseSeconds = 1, FootprintSeconds = 3, SecondsUp = 3, SecondsToDeal = 6.5f;

    public required List<Winter_1_CS_Animal> Animals;

    /// <summary>The piles.</summary>
    public required GameObject[] Spawnpoints;

    public required Animator signAnim;

    /// <summary>The snow that flies when they dive.</summary>
    public required ParticleSystem[] goDownParticles;

    public required SimpleAudio particlesAudio;

    /// <summary>Raising the sign, and lowering it.</summary>
    public required SimpleAudio signAudio;

    GameObject animalsParent = null!;
    Routine? animalAudio;

    AudioSource Audio => field ??= Need<AudioSource>();

    /// <summary>All are dealt, and the piles react.</summary>
    public bool animalsReady { get; private set; }

    public void SignDown()
    {
        if (signAnim.IsSet(Toggle)) Audio.Play(signAudio, 1);
        signAnim.Set(Toggle, false);
    }

    public void AllAnimalsDown()
    {
        StopAnimalAudio();
        foreach (ParticleSystem snow in goDownParticles) snow.Play();
        Audio.Play(particlesAudio);
        foreach (Winter_1_CS_Animal animal in Animals)
        {
            if (!animal.GameObject.IsActiveInHierarchy) continue;
            animal.footprints.IsActive = false;
            Lift(animal, -Rise);
        }
    }

    public void RandomizeAnimals()
    {
        Log.Info("Resetting animals");
        foreach (Winter_1_CS_Animal animal in Animals)
        {
            animal.GameObject.SetParent(animalsParent, keepWorldPlace: false);
            animal.isUp = false;
        }
        Log.Info("Randomizing animals");
        foreach (Winter_1_CS_Animal animal in Animals) animal.GameObject.IsActive = false;

        var left = new List<Winter_1_CS_Animal>(Animals);
        foreach (GameObject pile in Spawnpoints)
        {
            Winter_1_CS_Animal animal = Chance.Pick(left);
            left.Remove(animal);
            PutUnder(pile, animal);
        }
        animalsReady = true;
    }

    protected override void Start()
    {
        animalsParent = Animals[0].GameObject.Parent!;
        RandomizeAnimals();
    }

    protected override void Update()
    {
        if (Engine.Input.IsPressed(Keys.J) && !AppConfig.IsReleaseBuild) RandomizeAnimals();
    }

    void IHearsTouches.OnTouchUp(Gesture gesture)
    {
        // A finger that pushes the view takes along what lies under it.
        if (gesture.HasLeft || gesture.UnderFinger is not { } touched || touched != gesture.Picked) return;
        if (touched.Name.Contains("Prints")) ShowOnSign(touched);
        if (touched.Name.Contains("SpawnPos")) GetUp(touched.Children[0].Need<Winter_1_CS_Animal>());
        if (touched.Name.Contains("Winter_Animal")) Sound(touched.GetInParents<Winter_1_CS_Animal>()!);
    }

    void ShowOnSign(GameObject footprints)
    {
        if (!signAnim.IsSet(Toggle)) Audio.Play(signAudio, 0);
        signAnim.Set(Toggle, true);
        foreach (Winter_1_CS_Animal animal in Animals) animal.footprintsCloseup.IsActive = animal.GameObject == footprints.Parent;
    }

    void GetUp(Winter_1_CS_Animal animal)
    {
        if (!animalsReady) return;
        Sound(animal);
        if (!animal.isUp)
        {
            animal.isUp = true;
            Lift(animal, Rise);
        }
        if (Animals.Count(one => one.isUp) != animalPileCount) return;
        animalsReady = false;
        CallLater(nameof(AllAnimalsDown), SecondsUp);
        CallLater(nameof(RandomizeAnimals), SecondsToDeal);
    }

    /// <summary>Within its pile, since the room itself may move in the meantime.</summary>
    static void Lift(Winter_1_CS_Animal animal, float by)
    {
        GameObject picture = animal.animalGraphics;
        picture.MoveTo(Axis.Y, picture.LocalPosition.Y + by, RiseSeconds, space: Space.Local);
    }

    static void PutUnder(GameObject pile, Winter_1_CS_Animal animal)
    {
        GameObject dealt = animal.GameObject;
        dealt.IsActive = true;
        dealt.SetParent(pile, keepWorldPlace: false);
        // The snow lies over it.
        dealt.SiblingIndex = 0;
        dealt.LocalPosition = Vector3.Zero;
        animal.animalGraphics.StopTweens();
        animal.animalGraphics.LocalPosition = Vector3.Zero;
        animal.footprints.IsActive = true;
        animal.footprints.LocalScale = Vector3.One;
        animal.footprints.ScaleFrom(0, FootprintSeconds);
    }

    void Sound(Winter_1_CS_Animal animal)
    {
        StopAnimalAudio();
        animalAudio = StartRoutine(PlayAnimalAudio(animal.getUpSound));
    }

    void StopAnimalAudio()
    {
        if (animalAudio is not null) StopRoutine(animalAudio);
    }

    IEnumerator<Wait> PlayAnimalAudio(SimpleAudio sounds)
    {
        for (int i = 0; i < sounds.AudioClips.Count; i++)
        {
            Audio.Play(sounds, i);
            yield return Wait.Until(() => !Audio.IsPlaying);
        }
    }
}
