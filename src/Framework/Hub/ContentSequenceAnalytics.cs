namespace Mox.Kaprio.Zuzerovavev;

/// <summary>Reports how long a sequence of the hub was looked at.</summary>
public sealed class ContentSequenceAnalytics : Component
{
    const float ShortestView = 2;

    float _viewedDuration;
    bool _isBeingViewed;
    ContentSequence? _contentSequence;

    public void OnView()
    {
        _viewedDuration = 0;
        _isBeingViewed = true;
    }

    public void OnHide()
    {
        if (!_isBeingViewed) return;
        if (_viewedDuration > ShortestView)
            Analytics.Analytics.Event("sequencePlaytime",
                ("contentName", _contentSequence!.Name), ("durationSeconds", Math.Round((double)_viewedDuration, 1)));
        _isBeingViewed = false;
    }

    protected override void Start() =>
        _contentSequence = GameObject.GetInParents<ContentSequence>() ?? throw new Exception("Content sequence cannot be null.");

    protected override void FixedUpdate()
    {
        if (_isBeingViewed) _viewedDuration += Time.FixedStep;
    }
}
