namespace Pao.Games.JuiceBar;

/// <summary>Pictures to leaf through, each with a sentence. After the last one it goes back to the choice of drinks.</summary>
[Requires(typeof(AudioSource))]
public sealed class JuiceBarTutorial : Component
{
    const float Pause = 0.8f;

    public required GameObject[] slides;
    public required Clip[] voiceOvers;
    public required Label indexText;
    public required GameObject nextButton, backButton, startButton;
    public required SceneReference menuScene;
    public int index;

    AudioSource Audio => field ??= Need<AudioSource>();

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
        ShowSlide();
        startButton.IsActive = false;
    }

    void ShowSlide()
    {
        foreach ((int i, GameObject slide) in slides.Index()) slide.IsActive = i == index;
        indexText.Text = $"{index + 1}";
        Audio.Stop();
        Audio.Clip = voiceOvers[index];
        Audio.PlayDelayed(Pause);
        bool isLast = index == slides.Length - 1;
        backButton.IsActive = index > 0;
        (startButton.IsActive, nextButton.IsActive) = (isLast, !isLast);
    }
}
