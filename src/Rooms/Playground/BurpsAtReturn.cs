using Mox.Kaprio.App;

namespace Pao.Rooms.Playground;

/// <summary>The garage has just let a child out of its mouth.</summary>
public sealed class BurpsAtReturn : Component
{
    const string Burp = "burp";

    public static void Teach(GameObject garage, Animation burp)
    {
        garage.Need<Animator>().State(Burp, burp).To(Prop.Rest).AtEnd().Fade(0.2f);
        garage.Add<BurpsAtReturn>();
    }

    /// <summary>While the room is loaded, the state is still the one that is being left.</summary>
    protected override void Start()
    {
        if (AppFlowManager.Instance is { IsLoading: true, CurrentStateIdentifier: "Racing" }) StartRoutine(AwaitView());
    }

    IEnumerator<Wait> AwaitView()
    {
        while (AppFlowManager.Instance is { IsLoading: true }) yield return Wait.Frame;
        Need<Animator>().Play(Burp, 0.1f);
    }
}
