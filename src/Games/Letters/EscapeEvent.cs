using Mox.Kaprio.App;

namespace Pao.Games.Letters;

/// <summary>The back key leads from a letter to the tray of all letters, and only from there out of the book.</summary>
public sealed class EscapeEvent : Component
{
    /// <summary>What the gate out of the app is called.</summary>
    public const string ExitDialog = "ExitConfirmDialog";

    /// <summary>The scene that the key leads to. Without one it does nothing.</summary>
    public string sceneName = "";

    /// <summary>The key asks at that gate instead.</summary>
    public bool leaveTheApplication;

    protected override void Update()
    {
        if (AppFlowManager.Instance is { IsLoading: true } || !Input.TakeBack()) return;
        if (leaveTheApplication) AskToLeave();
        else if (sceneName != "") GameFlow.GoTo(new SceneReference(SceneUtility.GetScenePathWithName(sceneName)));
    }

    static void AskToLeave()
    {
        ParentsGate? gate = World.Scenes.FindAll<ParentsGate>(includeInactive: true).Find(gate => gate.Name == ExitDialog);
        if (gate is { IsOpen: false }) gate.Ask();
    }
}
