using Mox.Kaprio;
using Mox.Kaprio.App;

namespace Pao.Games.Letters;

/// <summary>What the back key does on a page of the book, where otherwise it would leave the game at once.</summary>
public sealed class EscapeEvent : Component
{
    /// <summary>Opened by the key, unless it leaves the game.</summary>
    public SceneReference? sceneName;

    /// <summary>The door home knocks first, as for a finger.</summary>
    public bool leaveTheApplication;

    protected override void Update()
    {
        if (AppFlowManager.Instance is not { IsLoading: false, CanGoBack: true } || !Input.TakeBack()) return;
        if (!leaveTheApplication) GameFlow.GoTo(sceneName!);
        else if (BackButtonVerification.Instance is { } door) door.OnButtonClick();
    }
}
