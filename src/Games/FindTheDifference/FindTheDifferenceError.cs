namespace Pao.Games.FindTheDifference;

/// <summary>A place of the right picture where something silly has got in. It may be touched in either picture, and counts once.</summary>
public sealed class FindTheDifferenceError : Component, IHearsTouches
{
    /// <summary>One in each picture.</summary>
    public List<GameObject> HintCircles = [];

    /// <summary>What is there as long as nobody jokes. Null where the joke is only added.</summary>
    public GameObject? plain, plainInOther;

    /// <summary>The same joke in the left picture, which gives up and joins in at the end.</summary>
    public required GameObject copy;

    public void Switch(bool on)
    {
        GameObject.IsActive = on;
        if (plain is not null) plain.IsActive = !on;
    }

    public void SwitchCopy(bool on)
    {
        copy.IsActive = on;
        if (plainInOther is not null) plainInOther.IsActive = !on;
    }

    void IHearsTouches.OnTouchStart(Gesture gesture)
    {
        if (gesture.Picked?.Parent?.Name != GameObject.Name || FindTheDifferenceController.Instance is not { } game) return;
        game.ErrorFound(this);
        foreach (GameObject circle in HintCircles) circle.IsActive = true;
        Enabled = false;
    }
}
