using Mox.Kaprio.App;
using Mox.PAO;

namespace Pao.Rooms.Hub;

/// <summary>The back key leaves the app from here. Small hands find that key too, so whoever leaves has to multiply first.</summary>
public sealed class WayOut : Component
{
    public required ParentsGate gate;

    /// <summary>It would stand in front of the question.</summary>
    public Canvas? menu;

    public static void Build(SceneBuilder scene, Canvas? menu)
    {
        ParentsGate gate = ParentsGate.Build(scene);
        gate.OnPassed.Add(scene.Add(new WayOut { gate = gate, menu = menu }), w => w.Quit());
    }

    public void Quit() => World.Current.RequestQuit();

    protected override void Update()
    {
        if (AppFlowManager.Instance is not { IsLoading: true } && (Input.TakeBack() || PAOAppIntro.TakeBack())) gate.Ask();
        if (menu != null) menu.Enabled = !gate.IsOpen;
    }
}
