namespace Pao.Games.JuiceBar;

/// <summary>Pictures to leaf through, each with a sentence. After the last one it goes back to the choice of drinks.</summary>
[Requires(typeof(AudioSource))]
public sealed class JuiceBarTutorial : Component
{
    const float Pause = 0.8f;

    public GameObject[] slides = [];
    public Clip[] voiceOvers = [];
    public required Label indexText;
    public required GameObject nextButton, backButton, startButton;
    public SceneReference menuScene = new();
    public int index;

    AudioSource source = null!;

    public void Back()
    {
        if (index == 0) return;
        index--;
        ShowSlide();
    }

    public void Forward()
    {
        if (index + 1 >= slides.Length)
        {
            GameFlow.GoTo(menuScene);
            return;
        }
        index++;
        ShowSlide();
    }

    protected override void Awake()
    {
        source = Need<AudioSource>();
        ShowSlide();
        startButton.IsActive = false;
    }

    void ShowSlide()
    {
        foreach ((int i, GameObject slide) in slides.Index()) slide.IsActive = i == index;
        indexText.Text = $"{index + 1}";
        source.Stop();
        source.Clip = voiceOvers[index];
        source.PlayDelayed(Pause);
        bool isLast = index == slides.Length - 1;
        backButton.IsActive = index > 0;
        (startButton.IsActive, nextButton.IsActive) = (isLast, !isLast);
    }
}
