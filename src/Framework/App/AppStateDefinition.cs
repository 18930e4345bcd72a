/*
 * Holds a game's scene as an asset reference with a plain path behind it, used when the reference
 * is missing or invalid.
 */
namespace Mox.Kaprio.App;

/// <summary>A game's state as an asset.</summary>
public sealed class AppStateDefinition : Asset
{
    public bool _isSingleTouchState;
    public SceneReference? _gameSceneReference;
    public string _gameSceneWithPath = "";

    public bool IsSingleTouchState => _isSingleTouchState;

    public string GameSceneWithPath => _gameSceneReference is { IsValid: true } ? _gameSceneReference.Path : _gameSceneWithPath;

    public SceneReference GameScene
    {
        get
        {
            // The && binds tighter than ||, so a missing reference is built even from an empty
            // path, an invalid one only when a path is set.
            if (_gameSceneReference is null || !_gameSceneReference.IsValid && _gameSceneWithPath != "")
                _gameSceneReference = new SceneReference(_gameSceneWithPath);
            return _gameSceneReference;
        }
    }
}

public static class AppStateConstants
{
    public const string STATE_GAME = "GAME", STATE_INTRO = "INTRO", STATE_INFO = "INFO";
    public const string EVENT_POPUP_SHOW = "POPUP_SHOW", EVENT_POPUP_HIDE = "POPUP_HIDE";
}
