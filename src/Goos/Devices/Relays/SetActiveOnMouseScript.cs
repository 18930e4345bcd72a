namespace Pao.Goos;

/// <summary>A tap makes things appear, or what is there vanish and what isn't appear.</summary>
public sealed class SetActiveOnMouseScript : Component
{
    public required List<GameObject> targetObjects;

    public bool alwaysEnable, toggle;

    public void Press()
    {
        if (!alwaysEnable && !toggle) return;
        foreach (GameObject target in targetObjects) target.IsActive = alwaysEnable || !target.IsActive;
        Get<AudioSource>()?.Play();
        GameObject.PunchScale(0.12f, 0.4f);
    }
}
