namespace Pao.Shell;

/// <summary>
/// Tells the grown-ups why something doesn't work: there is no network, or another app is missing.
/// <code>ParentsPanelController.instance.SetActive(PanelSize.small, panel.defaultIconNoInternet, "Hoppsan! Ingen nätkontakt!");</code>
/// </summary>
public sealed class ParentsPanelController : Component
{
    public enum PanelSize { small, large }

    public readonly record struct Panel(GameObject holder, Label text, Image icon, Image illustration);

    static ParentsPanelController? registered;

    public Panel panelSmall, panelLarge;
    public required AudioSource voiceoverAudioSource;
    public required Sprite defaultIconQuestionmark, defaultIconNoInternet, defaultIllustration;

    Panel activePanel;

    /// <summary>It lies over everything, so it is the first to be asked for the back key.</summary>
    public ParentsPanelController() => Order = -2;

    /// <summary>The app's own panel. There is always one: it comes with the first scene.</summary>
    public static ParentsPanelController instance => registered!;

    public void SetActive(PanelSize size, Sprite icon, string text, Clip voiceOver)
    {
        ArgumentNullException.ThrowIfNull(voiceOver);
        SetActive(size, icon, text);
        voiceoverAudioSource.Clip = voiceOver;
        voiceoverAudioSource.Play();
    }

    public void SetActive(PanelSize size, Sprite icon, Sprite illustration, string text)
    {
        ArgumentNullException.ThrowIfNull(illustration);
        SetActive(size, icon, text);
        activePanel.illustration.Sprite = illustration;
    }

    public void SetActive(PanelSize size, string text) => SetActive(size, defaultIconQuestionmark, text);

    public void SetActive(PanelSize size, Sprite icon, string text)
    {
        ArgumentNullException.ThrowIfNull(icon);
        ArgumentNullException.ThrowIfNull(text);
        SetHolderActive(size);
        activePanel.text.Text = text;
        activePanel.icon.Sprite = icon;
    }

    /// <summary>For the panels' own buttons.</summary>
    public void Close()
    {
        panelSmall.holder.IsActive = panelLarge.holder.IsActive = false;
        voiceoverAudioSource.Stop();
    }

    protected override void Awake()
    {
        if (registered == null) registered = this;
        else Destroy();
    }

    protected override void Update()
    {
        if ((panelSmall.holder.IsActive || panelLarge.holder.IsActive) && Input.TakeBack()) Close();
    }

    void SetHolderActive(PanelSize size)
    {
        activePanel = size == PanelSize.small ? panelSmall : panelLarge;
        activePanel.holder.IsActive = true;
    }
}
