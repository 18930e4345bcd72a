/*
 * Start furnishes the first night, and StartFlappingGame sets land, clouds, bird and camera going.
 * Held touches lift the bird, and BirdDied halts the scrolling and brings the final score. A
 * letter that arrives comes in through PlayEndAudio and ShowAgainButton instead, with gameOver
 * still false. Restart closes the eyelid, and only behind it does StartGameAgain rebuild the level
 * and open it again.
 */
using Mox.Kaprio.Analytics;

namespace Pao.Games.Flight;

/// <summary>
/// One flight after the other: furnishes the night, lets a finger lift the bird, counts the lights and offers to begin again.
/// </summary>
public sealed partial class GameControl : Component, IHearsTouches
{
    public static GameControl instance = null!;

    const float PanelTime = 0.5f, Wink = 0.9f;

    /// <summary>Both panels are placed as they hang from the upper edge.</summary>
    static readonly Vector2 scorePlace = new(77.5f, -60), finalPlace = new(-34, -95);

    public required GameKit kit;
    public required RectTransform scoreBoard, finalScoreBoard;
    public required Label scoreText, scoreShadowText, finalScoreText, finalScoreShadowText;
    public required GameObject clickableBackground, pilviContainer, bird;
    public required GameObject kirjekuori, kirjekuoriStartPH, btnAgain;
    public required HiiriAnimReveiver hiiri;
    public required Q7_CameraSmoothFollowBird follower;

    /// <summary>Covers the picture while the land is put back.</summary>
    public required SpriteRenderer eyelid;

    public required Clip startFlappingAudio, restartButtonClickAudio;

    /// <summary>The throw and the catch.</summary>
    public required Clip[] kirjeSounds;

    public required AudioSource kirjeAS, endAS;

    public bool gameOver;
    public float scrollSpeed = -3, cloudScrollSpeed = -3.5f;
    public int scoreCounter;

    /// <summary>Flights that ended too early. Those who sleep make more and more room.</summary>
    public int bumps;

    bool firstCameraDriveDone;

    public void StartFlappingGame()
    {
        // Start has already furnished the first night. Later flights are rebuilt here, before the
        // scrolling starts, because the rebuilding sets the land and clouds back.
        if (firstCameraDriveDone) GenerateLevel();
        firstCameraDriveDone = true;
        Bird.instance.SetCameraDriveReady();
        ScrollingObject._instance.StartBGScroll();
        ScrollingObjectBG._instance.StartCloudScroll();
        Bird.instance.SetBirdStatus(false);
        // StartRavavGame clears animationComplete and the next call sets it. The other way round
        // the camera would stay where it is.
        follower.StartRavavGame();
        follower.DisableAnimAndEnableDragging();
    }

    public void UpdateScore() => UpdateScoreText(++scoreCounter);

    public void UpdateScoreText(int score) => scoreText.Text = scoreShadowText.Text = $"{score}";

    public void BirdDied()
    {
        // Set before ShowAgainButton, which tells a crash from an arrival by it.
        gameOver = true;
        // Sleepers read this in their Start, so it counts for the copies made for the next flight:
        // room 0.55 without a bump, 1.05 after one, 1.55 after two, and no collider from three on.
        bumps++;
        ShowFinalScoreBoard();
        ScrollingObject._instance.StopBGScroll();
        ScrollingObjectBG._instance.StopCloudScroll();
        ShowAgainButton();
    }

    public void ShowFinalScoreBoard()
    {
        finalScoreText.Text = finalScoreShadowText.Text = $"{scoreCounter}";
        Slide(scoreBoard, new Vector2(-scoreBoard.Size.X, -77.5f), PanelTime, Ease.OutSine);
        Slide(finalScoreBoard, finalPlace, PanelTime, Ease.OutSine);
    }

    /// <summary>
    /// Over after 0.4 + 0.2 = 0.6 seconds, before the eyelid has closed at 0.9 and GenerateLevel
    /// places the panel itself.
    /// </summary>
    public void HideFinalScoreBoard() =>
        Slide(finalScoreBoard, finalPlace with { Y = finalScoreBoard.Size.Y }, 0.2f, Ease.Linear).Delay(0.4f);

    /// <summary>After a letter that has arrived there is something to celebrate first.</summary>
    public void ShowAgainButton()
    {
        // Beside what there is to see.
        kit.buttonsAt.X = gameOver ? 0 : -4.5f;
        // After a crash the button waits a second, while the panels slide. An arrival clears the
        // bumps, so the next sleepers are back to their first size.
        if (gameOver) CallLater(nameof(OfferAgain), 1);
        else
        {
            bumps = 0;
            kit.Finish(btnAgain);
        }
    }

    /// <summary>Everybody sleeps: up to the moon, who does so, too.</summary>
    public void PlayEndAudio()
    {
        endAS.Play();
        follower.GameEndShow();
    }

    public void PlayKirjeAudio(bool throwEnvelope) => kirjeAS.PlayOneShot(kirjeSounds[throwEnvelope ? 0 : 1]);

    public void Restart()
    {
        Analytics.Event("mg_FlappingPulmuli_Restart");
        Sound.Play(restartButtonClickAudio);
        HideFinalScoreBoard();
        eyelid.GameObject.IsActive = true;
        this.TweenValue(0, 1, Wink, CloseEyelid, Ease.InOutSine).Then(this, nameof(StartGameAgain));
    }

    protected override void Awake()
    {
        // A second control removes its own object and leaves the first one in charge.
        if (instance != null && instance != this)
        {
            GameObject.Destroy();
            return;
        }
        instance = this;
    }

    protected override void Start()
    {
        // Must come first: GenerateLevel moves things to the places remembered here.
        RememberStart();
        GenerateLevel();
    }

    void IHearsTouches.OnTouchHeld(Gesture gesture)
    {
        // Only the leading finger counts, and only on something other than the button, so that a
        // tap on it does not lift the bird too.
        if (!gesture.Leads || gesture.Picked == null || gesture.Picked == btnAgain) return;
        if (!FlappingCameraDrive._instance.cameraDriveDone) return;
        if (!gameOver) Bird.instance.ResetFreeezePositionY();
        Bird.instance.MoveBird();
    }

    void OfferAgain() => kit.Offer(btnAgain);

    void StartGameAgain()
    {
        StartFlappingGame();
        this.TweenValue(1, 0, Wink, CloseEyelid, Ease.InOutSine).Then(this, nameof(OpenEyes));
    }

    void OpenEyes() => eyelid.GameObject.IsActive = false;

    /// <summary>
    /// Serves both ways, as share runs from 0 to 1 or back. Half closed gives an alpha of 127.
    /// </summary>
    void CloseEyelid(float share) => eyelid.Color = eyelid.Color with { A = (byte)(255 * share) };

    /// <summary>
    /// Starts from wherever the panel is at the time of the call, so a slide begun midway does not
    /// jump.
    /// </summary>
    static Tween Slide(RectTransform panel, Vector2 to, float seconds, Ease ease) =>
        panel.TweenValue(panel.AnchoredPosition, to, seconds, place => panel.AnchoredPosition = place, ease);
}
