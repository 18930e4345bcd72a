namespace Pao.Shell.Media;

/// <summary>Shows still pictures by turns. A tap goes on at once, with the picture's sound.</summary>
public sealed class PaoTVController : Component
{
    public required Image image;
    public required AudioSource audio;
    public List<Sprite> slides = [];

    /// <summary>One for each slide; a slide may have none.</summary>
    public List<Clip?> slideSounds = [];

    public float slidePause = 4;

    int currSlide;

    /// <summary>The next slide comes a whole pause from now. It also starts whenever it is switched on.</summary>
    public void StartSlideShow()
    {
        StopSlideShow();
        if (IsActiveAndEnabled) StartRoutine(nameof(ShowSlides));
    }

    public void StopSlideShow() => StopRoutine(nameof(ShowSlides));

    public void OnTVClicked()
    {
        Log.Info("OnTVClicked fired");
        NextSlide(manualClick: true);
        StartSlideShow();
    }

    protected override void OnEnable() => StartSlideShow();

    IEnumerator<Wait> ShowSlides()
    {
        while (true)
        {
            yield return Wait.Seconds(slidePause);
            NextSlide(manualClick: false);
        }
    }

    void NextSlide(bool manualClick)
    {
        currSlide = (currSlide + 1) % slides.Count;
        image.Sprite = slides[currSlide];
        if (!manualClick || slideSounds[currSlide] is not { } sound) return;
        audio.Clip = sound;
        audio.Play();
    }
}
