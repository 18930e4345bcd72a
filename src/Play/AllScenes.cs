using Mox.Kaprio.SceneSelector;
using Pao.Games.AdventCalendar;
using Pao.Games.Band;
using Pao.Games.Birthday;
using Pao.Games.ChristmasRace;
using Pao.Games.Climbing;
using Pao.Games.ConnectTheDots;
using Pao.Games.Counting;
using Pao.Games.Disco;
using Pao.Games.DrawingTool;
using Pao.Games.FindTheDifference;
using Pao.Games.Flight;
using Pao.Games.FruitCatch;
using Pao.Games.Gears;
using Pao.Games.GuessTheCharacter;
using Pao.Games.HandPrints;
using Pao.Games.HideAndSeek;
using Pao.Games.ISpy;
using Pao.Games.JuiceBar;
using Pao.Games.Labyrinth;
using Pao.Games.Letters;
using Pao.Games.MakeAFace;
using Pao.Games.MatchThree;
using Pao.Games.Moles;
using Pao.Games.MusicTiles;
using Pao.Games.PhotoBooth;
using Pao.Games.SlidingPuzzle;
using Pao.Games.Memory;
using Pao.Games.PresentRunner;
using Pao.Games.TalkBack;
using Pao.Games.SpringToy;
using Pao.Games.Torch;
using Pao.Games.TrickyCups;
using Pao.Games.UpsideDown;
using Pao.Games.XmasSorting;
using Pao.Goos;
using Pao.Goos.Journey;
using Pao.Goos.Meadow;
using Pao.Racing;
using Pao.Rooms.Attic;
using Pao.Rooms.Bathroom;
using Pao.Rooms.Bedroom;
using Pao.Rooms.Garden;
using Pao.Rooms.Hall;
using Pao.Rooms.Hub;
using Pao.Rooms.Jetty;
using Pao.Rooms.Kitchen;
using Pao.Rooms.LivingRoom;
using Pao.Rooms.Meadow;
using Pao.Rooms.Party;
using Pao.Rooms.Playground;
using Pao.Rooms.Sandbox;
using Pao.Rooms.Snowfield;
using Pao.Shell.Boot;
using Pao.Shell.Splash;

namespace Pao.Play;

/// <summary>Every scene of the app.</summary>
public static class AllScenes
{
    /// <summary>The rooms of the hub from left to right, and round again. The app opens at the first.</summary>
    public static SceneList Rooms() => new SceneList()
        .Add<KitchenScene>()
        .Add<LivingRoomScene>()
        .Add<BedroomScene>()
        .Add<BathroomScene>()
        .Add<HallScene>()
        .Add<AtticScene>()
        .Add<GardenScene>()
        .Add<PlaygroundScene>()
        .Add<SandboxScene>()
        .Add<MeadowScene>()
        .Add<SnowfieldScene>()
        .Add<PartyScene>()
        .Add<JettyScene>();

    /// <summary>A game that has several scenes begins with its first.</summary>
    public static SceneList Games() => new SceneList()
        .Add<DrawingToolScene>()
        .Add<MatchThreeScene>()
        .Add<CalendarScene>()
        .Add<SlidingPuzzleScene>().Add<SlidingPuzzleMenuScene>()
        .Add<LettersScene>().Add<LettersPickScene>().Add<LettersTracingScene>()
        .Add<MemoryScene>().Add<MemoryGameScene>().Add<MemoryEndScene>()
        .Add<PhotoBoothScene>()
        .Add<ClimbingScene>()
        .Add<HandPrintsScene>()
        .Add<MathSortingScene>().Add<MathOrderScene>().Add<SortingScene>().Add<MathShootingScene>()
        .Add<ISpyScene>()
        .Add<TorchScene>()
        .Add<XmasSortingScene>()
        .Add<TrickyCupsScene>()
        .Add<GuessTheCharacterScene>()
        .Add<GearsScene>()
        .Add<LabyrinthScene>()
        .Add<MolesScene>()
        .Add<MusicTilesScene>()
        .Add<StarrySkyScene>().Add<ConnectTheDotsScene>()
        .Add<BirthdayScene>()
        .Add<BandScene>()
        .Add<DiscoScene>()
        .Add<ChristmasRaceScene>()
        .Add<HideAndSeekScene>()
        .Add<MakeAFaceScene>()
        .Add<PresentRunnerScene>()
        .Add<FruitCatchScene>().Add<FruitCatchEndScene>()
        .Add<FindTheDifferenceScene>().Add<FindTheDifferenceGameScene>()
        .Add<MainScene>()
        .Add<TalkBackScene>()
        .Add<FlightScene>()
        .Add<JouluRunnerScene>().Add<JouluRunnerOutroScene>()
        .Add<JuiceBarScene>().Add<JuiceBarGameScene>().Add<JuiceBarScoreScene>().Add<JuiceBarTutorialScene>()
        .Add<RacingScene>();

    public static BootScene Boot() => new() { MoreScreens = [Bushes.Build] };

    /// <summary>The first two must stay the first two: the app starts in one and shows the other.</summary>
    public static SceneList List() => new SceneList()
        .Add(Boot)
        .Add<SplashScene>()
        .Add(Rooms())
        .Add<HubScene>()
        .Add(Games())
        .Add<GooMeadowScene>().Add<GooGardenScene>().Add<GooShedScene>().Add<GooTreasureScene>()
        .Add<LogoScene>().Add<ComicScene>().Add<MapScene>().Add<WorldsScene>().Add(WorldMapScene.All())
        .Add(LevelScene.All())
#if DEBUG
        .Add<CharacterTestScene>().Add<TiltingBoardScene>()
#endif
        .Add<SceneSelectorScene>();
}
