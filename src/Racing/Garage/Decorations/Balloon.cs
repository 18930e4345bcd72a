namespace Pao.Racing;

/// <summary>A tap pops it, and the chicks mourn for a second. Then there is another.</summary>
public sealed class Balloon : Component
{
    const float Mourning = 6;

    public required GameObject skin;
    public required Clip pop;

    public void Pop()
    {
        // In the garage it is only looked at.
        if (!skin.IsActive || GameObject.GetInParents<VehiclesController>() is not null) return;
        skin.IsActive = false;
        Sound.Play(pop);
        foreach (PassengerReactionsBehaviour chick in World.Scenes.FindAll<PassengerReactionsBehaviour>()) chick.PassengerScared();
        CallLater(nameof(BlowUp), Mourning);
    }

    void BlowUp()
    {
        skin.IsActive = true;
        skin.LocalScale = Vector3.One;
        skin.ScaleFrom(0, 0.8f, Ease.OutBack);
    }
}
