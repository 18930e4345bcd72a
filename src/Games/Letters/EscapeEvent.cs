using Mox.Kaprio.App;

namespace Pao.Games.Letters;

/// <summary>The back key leads from a letter to the tray of all letters, and only from there out of the book.</summary>
public sealed class EscapeEvent : Component
{
    protected override void Update()
    {
        if (AppFlowManager.Instance is not { IsLoading: true } && Input.TakeBack()) GameFlow.GoTo<LettersPickScene>();
    }
}
