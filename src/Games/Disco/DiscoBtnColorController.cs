namespace Pao.Games.Disco;

/// <summary>
/// The dance buttons: one is awake at a time, and a tap on it is a step of the dance. Any other tap ends the dance. They change faster
/// the longer it lasts.
/// </summary>
[Requires(typeof(AudioSource))]
public sealed partial class DiscoBtnColorController : Component
{
    /// <summary>The pictures of a button, in their order.</summary>
    const int Pressed = 0, Lit = 1, Wrong = 2, Normal = 3;

    const float FirstSpeed = 1.5f, Outside = 25;

    /// <summary>
    /// A finger that comes so many seconds after a button was right was on its way already, or hammers: each such tap is forgiven anew.
    /// </summary>
    const float Forgiven = 0.5f;

    public static DiscoBtnColorController? instance;

    public required List<GameObject> buttons;
    public required GameObject btnAgain, btnDanceBtn;
    public required Animator animBtn;
    public required Clip audioBtn, audioBtnError, audioBtnAgain;
    public required Label scoreTxt;

    /// <summary>Of the button that is lit.</summary>
    public int lastRandNum;

    public int clickCount;

    /// <summary>Seconds from button to button, and how much each hit takes off.</summary>
    public float danceSpeed = FirstSpeed, danceSpeedX = 0.15f;

    public GameObject? selectedButton;
    public Dictionary<GameObject, bool> btnState = [];

    /// <summary>The lit button was hit already.</summary>
    public bool clicked;

    /// <summary>The dance waits for its first hit.</summary>
    public bool startGame = true;

    public int score;
    public Vector3 localPos, outsidePos;

    /// <summary>When each was right for the last time.</summary>
    readonly Dictionary<GameObject, double> rightAt = [];

    Routine? firstWait;

    AudioSource Audio => field ??= Need<AudioSource>();

    public void ChangeActiveButton()
    {
        if (clicked)
        {
            clicked = false;
            danceSpeed = GetFaster(danceSpeed);
        }
        SetBtnOff(false);
        lastRandNum = RandomNum(lastRandNum);
        if (selectedButton is not null) rightAt[selectedButton] = Time.Now;
        selectedButton = buttons[lastRandNum];
        btnState[selectedButton] = true;
        Show(selectedButton, Lit);
        animBtn.Trigger(selectedButton.Name);
        if (!startGame) CallLater(nameof(ChangeActiveButton), danceSpeed);
    }

    /// <summary>Off: no finger reaches them. Else all of them sleep.</summary>
    public void SetBtnOff(bool isOff)
    {
        foreach (GameObject button in buttons)
        {
            button.Need<TouchArea>().Enabled = !isOff;
            btnState[button] = false;
            if (!isOff) Show(button, Normal);
        }
    }

    public int RandomNum(int lastRandNum)
    {
        int next = Chance.Next(buttons.Count - 1);
        return next < lastRandNum ? next : next + 1;
    }

    public void UpdateScore()
    {
        score = clickCount * 10;
        scoreTxt.Text = score.ToString();
    }

    /// <summary>Brings the again button in place of the others, or takes it away and begins anew.</summary>
    public void MoveDanceButtons(bool show)
    {
        SetBtnOff(true);
        if (show)
        {
            btnAgain.Need<TouchArea>().Enabled = true;
            btnAgain.MoveTo(localPos, 2, space: Space.Local).Delay(0.2f);
            btnDanceBtn.MoveTo(Axis.X, -Outside, 2, space: Space.Local);
        }
        else btnAgain.MoveTo(outsidePos, 1.5f, space: Space.Local).Then(this, nameof(ReStartGame));
    }

    public void ReStartGame()
    {
        lastRandNum = 0;
        clickCount = 0;
        danceSpeed = FirstSpeed;
        startGame = true;
        clicked = false;
        UpdateScore();
        foreach (GameObject button in buttons) Show(button, Normal);
        DiscoController.instance!.NewGame();
        btnDanceBtn.MoveTo(Axis.X, 0, 1.9f, space: Space.Local).Delay(0.2f).Then(this, nameof(ReStartChangeActiveBtn));
    }

    public int ClickCount() => clickCount;

    public int GetScoreCount() => score;

    public void ReStartChangeActiveBtn() => ChangeActiveButton();

    protected override void Awake()
    {
        if (instance == null) instance = this;
    }

    protected override void Start()
    {
        float middle = Camera.Main!.ScreenToWorld(new Vector2(Screen.Width / 2, 1), 10).X;
        (localPos, outsidePos) = (btnAgain.LocalPosition with { X = middle }, new Vector3(Outside, btnAgain.LocalPosition.Y, 0));
        btnAgain.LocalPosition = outsidePos;
        UpdateScore();
        ChangeActiveButton();
    }

    float GetFaster(float speed) => speed switch
    {
        > 0.9f => speed - danceSpeedX * clickCount * 0.2f,
        < 0.9f and > 0.7f => speed - danceSpeedX * clickCount * 0.04f,
        < 0.7f => 0.6f,
        _ => speed,
    };

    static void Show(GameObject button, int picture)
    {
        for (int i = 0; i < button.Children.Count; i++) button.Children[i].IsActive = i == picture;
    }
}
