namespace Pao.Goos;

/// <summary>A tap makes what is there vanish, and what isn't appear.</summary>
public sealed class SetActiveOnMouseScript : Component
{
    public List<GameObject> targetObjects = [];

    public void Press()
    {
        foreach (GameObject target in targetObjects) target.IsActive = !target.IsActive;
        Get<AudioSource>()?.Play();
        GameObject.PunchScale(0.12f, 0.4f);
    }
}
