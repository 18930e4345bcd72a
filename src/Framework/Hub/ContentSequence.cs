using Mox.Kaprio;
using Mox.Kaprio.Zuzerovavev;

namespace Mox.Kaprio;

/// <summary>Marks a canvas of the hub's strip. Its object's name is the sequence's.</summary>
public sealed class ContentSequence : Component
{
    protected override void Awake()
    {
        const string Analytics = "ContentSequenceAnalytics";
        if (GameObject.Children.Any(child => child.Name == Analytics)) return;
        if (ContentSequenceManagerData.Instance.contentSequenceAnalyticsPrefab is { } template) template.Copy(GameObject);
    }
}

/// <summary>What every sequence of the hub gets.</summary>
public sealed class ContentSequenceManagerData : PreconfiguratedAsseto<ContentSequenceManagerData>
{
    /// <summary>Measures how long a sequence is looked at: an object with a <see cref="ContentSequenceAnalytics"/>.</summary>
    public GameObject? contentSequenceAnalyticsPrefab;

    public override bool DebugThisClass => false;
}
