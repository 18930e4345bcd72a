using Mox.Kaprio;

namespace Pao.Games.Disco;

/// <summary>For developers: a row of buttons that makes a character jump, wave, speak, walk and hold something.</summary>
public class CharacterDebugButtons : Component
{
    /// <summary>A button's, and from the edges of the screen to the middle of one.</summary>
    protected const float Side = 100, Margin = 60;

    /// <summary>Those of the character that they move.</summary>
    protected Animator animator = null!;
    protected AudioSource audioSource = null!;
    public required Clip toggledAudio, jumpAudio;

    /// <summary>Of the whole screen.</summary>
    public required GameObject panel;

    Button jump = null!, wave = null!;

    public bool walkToggle { get; private set; }

    public bool speakToggle { get; private set; }

    public bool holdToggle { get; private set; }

    public void Jump()
    {
        animator.Trigger("Jump");
        speakToggle = false;
        animator.Set("Speaking", false);
        Play(jumpAudio);
    }

    public void Wave() => animator.Trigger("Wave");

    public void Speak()
    {
        speakToggle = !speakToggle;
        animator.Set("Speaking", speakToggle);
        if (speakToggle) Play(toggledAudio);
        else audioSource.Stop();
    }

    public void Walk() => animator.Set("Walking", walkToggle = !walkToggle);

    public void Hold() => animator.Set("Holding", holdToggle = !holdToggle);

    protected void ClearToggles() => walkToggle = speakToggle = holdToggle = false;

    protected override void Awake()
    {
        jump = Add("Jump", 0, Jump);
        wave = Add("Wave", 1, Wave);
        Add("Speak", 2.1f, Speak);
        Add("Walk", 3.2f, Walk);
        Add("Hold", 4.3f, Hold);

        Button Add(string name, float place, Action act)
        {
            Button button = DeveloperButton.Add(panel, name, new Vector2(Side));
            button.GameObject.Rect!.Pin(0, 0, new Vector2(Margin + place * Side, Margin));
            button.OnClick.AddListener(act);
            return button;
        }
    }

    protected override void Update()
    {
        jump.GameObject.IsActive = !walkToggle;
        wave.GameObject.IsActive = !walkToggle && !holdToggle;
    }

    void Play(Clip? clip)
    {
        audioSource.Clip = clip;
        audioSource.Play();
    }
}
