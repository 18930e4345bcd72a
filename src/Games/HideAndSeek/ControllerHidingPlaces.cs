using Mox.Kaprio.Analytics;

namespace Pao.Games.HideAndSeek;

/// <summary>
/// Hide and seek: all say hello, the curtain hides who runs where, and then one after the other looks out of a hiding place.
/// Whoever isn't found in time ducks, and somebody looks out elsewhere.
/// </summary>
public sealed partial class ControllerHidingPlaces : Component, IHearsTouches
{
    /// <summary>How far out of its place a head comes.</summary>
    public const float Up = 2;

    const float PeekTime = 1.5f, GoneAfter = 0.8f;
    const float Wiggle = 360 * 0.04f, WiggleTime = 0.2f;

    public required List<GameObject> characters;

    /// <summary>The shop's furnishings, of which each game shows one.</summary>
    public required List<GameObject> games;

    public required List<GameObject> hiding0;
    public List<GameObject> hidingSpotList = [], tempCharList = [];
    public required GameObject btnAgain, curtainLeft, curtainRight, curtainTop, intOutCharacters, progressbar;
    public required ParticleSystem particles, particlesFound;
    public required Clip audioBtnAgain, audioShowCurtain, audioHideCurtain, audioParticles, audioAllFound;
    public required AudioSource audioSourceChar, audioSourceBtn, audioSourceCurtain, audioSourceAll;
    public required AudioSource audioSourceFound, audioSourceParticles, introSound;
    public bool introWasPlayed;
    public int charCount, charSum;

    /// <summary>Who looks out. The second one is cleared as soon as it is too late to find them, or they are found.</summary>
    public GameObject? charShow, activeChar;

    public GameObject? hidingSpot, prevActiveHidingSpot;
    public float barY;

    public SceneEvent OnNewGame { get; } = new();
    public SceneEvent OnCurtainCloses { get; } = new();
    public SceneEvent<GameObject> OnFound { get; } = new();
    public SceneEvent OnAllFound { get; } = new();

    public void StartGame()
    {
        ShowStarProgress.instance!.ResetStar();
        particles.Stop();
        activeChar = null;
        (charCount, charSum) = (0, characters.Count);
        int variant = Chance.Next(games.Count);
        tempCharList.Clear();
        foreach (GameObject character in characters)
        {
            character.IsActive = false;
            Touchable(character, false);
            tempCharList.Add(character);
        }
        OnNewGame.Invoke();
        Greet();
        for (int i = 0; i < games.Count; i++) games[i].IsActive = i == variant;
        if (variant == 0) hidingSpotList = hiding0;
    }

    /// <summary>The next one looks out, if anybody is still hidden.</summary>
    public void ShowCharacter()
    {
        if (charCount == charSum)
        {
            End();
            return;
        }
        charShow = activeChar = Chance.Pick(tempCharList);
        prevActiveHidingSpot = hidingSpot;
        hidingSpot = hidingSpotList.Count < 2 ? hidingSpotList[0]
            : Chance.Pick(hidingSpotList.FindAll(spot => spot != prevActiveHidingSpot));
        charShow.SetParent(hidingSpot, keepWorldPlace: false);
        charShow.LocalPosition = Vector3.Zero;
        charShow.Angle = hidingSpot.Angle;
        charShow.LocalScale = hidingSpot.LocalScale;
        charShow.PutAt(hidingSpot.Need<Renderer>().SortingOrder);
        PlayShowChar();
        charShow.MoveTo(Axis.Y, Up, PeekTime, space: Space.Local).Then(this, nameof(HideCharacter));
    }

    public void PlayShowChar()
    {
        charShow!.IsActive = true;
        Touchable(charShow, true);
        audioSourceFound.Play();
    }

    public void HideCharacter()
    {
        Touchable(charShow!, false);
        charShow!.MoveTo(Axis.Y, 0, PeekTime, space: Space.Local);
        activeChar = null;
        CallLater(nameof(SetCharActiveFalse), GoneAfter);
    }

    public void SetCharActiveFalse()
    {
        charShow!.IsActive = false;
        ShowCharacter();
    }

    public void HideFoundedChar(GameObject character)
    {
        character.IsActive = false;
        ShowCharacter();
    }

    public void ShowProgress()
    {
        charCount++;
        ShowStarProgress.instance!.ShowStar(charCount);
        audioSourceChar.Play();
    }

    static void Touchable(GameObject thing, bool isTouchable) => thing.Need<TouchArea>().Enabled = isTouchable;

    void IHearsTouches.OnTouchStart(Gesture gesture)
    {
        if (gesture.Picked is not { } picked) return;
        if (picked == btnAgain) PressAgain();
        else if (activeChar is { } seen && hidingSpot!.Need<HidingPlace>().IsOf(picked)) Find(seen);
    }

    void Find(GameObject character)
    {
        character.StopTweens();
        particlesFound.LocalPosition = character.Position with { Z = -1.5f };
        particlesFound.Clear();
        particlesFound.Play();
        character.RotateBy(Wiggle, WiggleTime);
        character.RotateBy(-Wiggle, WiggleTime).Delay(WiggleTime).Then(this, nameof(HideFoundedChar), character);
        tempCharList.Remove(character);
        Touchable(character, false);
        activeChar = null;
        ShowProgress();
        OnFound.Invoke(character);
    }

    void End()
    {
        audioSourceAll.PlayOneShot(audioAllFound);
        Touchable(btnAgain, true);
        StartRoutine(ShowProgressbar(false, 0.3f));
        btnAgain.MoveTo(Axis.Y, ButtonShown, 1, space: Space.Local).Delay(1);
        StartRoutine(ShowIntOutChar(true, 1));
        if (particles.IsPlaying) particles.Stop();
        else particles.Play();
        audioSourceParticles.PlayOneShot(audioParticles);
        Analytics.Event("minigameCompleted", ("contentName", GameObject.Scene.Name));
        OnAllFound.Invoke();
    }
}
