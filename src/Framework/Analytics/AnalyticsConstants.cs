namespace Mox.Kaprio.Analytics;

/// <summary>The common words of the app's events. Games add their own.</summary>
public static class AnalyticsConstants
{
    public const string
        EVENT_PROFILE_CREATED = "profileCreated",
        EVENT_PROFILE_DELETED = "profileDeleted",
        EVENT_MENU_OPENED = "menuOpened",
        EVENT_PROGRESS = "progressEvent",
        EVENT_MINIGAME = "minigameEvent",
        EVENT_MINIGAME_PLAYTIME = "minigamePlaytime",
        EVENT_MAP_PLAYTIME = "mapPlaytime",
        EVENT_CATEGORY_PLAYTIME = "categoryPlaytime",
        EVENT_CATEGORY_SELECTED = "categorySelected",
        EVENT_SUBCATEGORY_CHANGED = "subcategoryChanged",
        EVENT_FUNNEL = "FUNNEL",
        EVENT_BUTTON_PRESSED = "BUTTON_PRESSED";

    public const string
        KEY_CHARACTER_NAME = "characterName",
        KEY_CHARACTER = "character",
        KEY_CONTENT_NAME = "contentName",
        KEY_CATEGORY = "category",
        KEY_CATEGORY_NAME = "categoryName",
        KEY_ITEM = "item",
        KEY_LEVEL_NAME = "levelName",
        KEY_STATE = "state",
        KEY_LEVEL_SCENE = "levelScene",
        KEY_NEXT_STATE = "nextState",
        KEY_LEVEL_NUMBER = "levelNumber",
        KEY_LEVEL_SCENE_NAME = "levelSceneName",
        KEY_SUBCATEGORY_NAME = "subcategoryName",
        KEY_STEP = "step",
        KEY_EVENT_TYPE = "eventType",
        KEY_LAUNCH_TIMES = "launchTimes",
        KEY_DURATION_IN_SECONDS = "durationSeconds",
        KEY_PROFILE_COUNT = "profileCount",
        KEY_IS_ABANDONED = "isAbandoned",
        KEY_LEVEL_STEP_NUMBER = "levelStepNumber",
        KEY_DURATION = "duration",
        KEY_GAME_TYPE = "gameType",
        KEY_GAMEOBJECT = "gameObject",
        KEY_PLAYTIME_IN_SECONDS = "playtimeInSeconds",
        KEY_PLACE = "place",
        KEY_ADOBE_PAGE_TRACK_POSTFIX = "adbPost",
        KEY_NAME = "name",
        KEY_LEVEL = "level",
        KEY_SCENE = "scene";
}
