using Mox.Kaprio.Piirto;
using Pao.Games.DrawingTool;
using Pao.Shell.Pictures;

namespace Pao.Tests;

/// <summary>What the drawing tool can do for other data sets than the app's.</summary>
public sealed class DrawingToolRulesTests : IDisposable
{
    static readonly Color pink = new(251, 210, 210);

    readonly TemporaryFolder folder = new();
    readonly string usualFolder = DataFolder.Path;
    readonly PictureHost host = new(320, 180);

    public DrawingToolRulesTests() => DataFolder.Path = folder.Path;

    static PiirtoMainLogic Tool => PiirtoMainLogic.Instance!;

    public void Dispose()
    {
        host.Dispose();
        DataFolder.Path = usualFolder;
        folder.Dispose();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Another_paper_can_come_under_the_same_strokes(bool keepsStrokesApart)
    {
        OtherData.Rules = (true, keepsStrokesApart, null);
        using Stage stage = Open();
        stage.Drag(new(700, 500), new(1200, 500));
        stage.Wait(3);
        Choose(stage, "EraserBtn", "Tausta");
        stage.Wait(0.5f);
        stage.Tap(Tool.backgroundMenus[1].Find("Kuva3")!);
        stage.Wait(1.5f);

        Picture paper = Tool.getTheProperRenderBufferTexture().Take();
        Assert.Equal(pink, paper.At(1000, 300));
        Assert.True(paper.At(1000, 500) is { R: > 180, G: < 100, B: < 100 });

        stage.Load(_ => { });
        Assert.InRange(Images.Load(Assert.Single(SavedDrawings.List()).FullName)!.At(1000, 300).B, pink.B - 5, pink.B + 5);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nothing_is_drawn_beyond_a_limited_area(bool keepsStrokesApart)
    {
        OtherData.Rules = (false, keepsStrokesApart, new RectF(0, 0, 1000, Screen.Height));
        using Stage stage = Open();
        Color before = Tool.getTheProperRenderBufferTexture().Take().At(1200, 500);
        stage.Drag(new(700, 500), new(1300, 500));
        Picture paper = Tool.getTheProperRenderBufferTexture().Take();
        Assert.True(paper.At(900, 500) is { R: > 180, G: < 100, B: < 100 });
        Assert.Equal(before, paper.At(1200, 500));
    }

    [Fact]
    public void A_magic_brush_takes_its_colours_by_turns()
    {
        OtherData.Rules = default;
        OtherData.Magic = new("Magic", PiirtoDataBase.BrushType.MAGIC)
        {
            colorInterval = 100,
            colors = [new(228, 50, 53), new(40, 95, 136)],
        };
        using Stage stage = Open();
        stage.Drag(new(700, 500), new(1500, 500));
        OtherData.Magic = null;
        Picture paper = Tool.getTheProperRenderBufferTexture().Take();
        bool[] isRed = [.. Enumerable.Range(0, 75).Select(i => paper.At(720 + 10 * i, 500).R > 134)];
        Assert.InRange(isRed.Zip(isRed.Skip(1)).Count(pair => pair.First != pair.Second), 5, 8);
    }

    /// <summary>With a red brush on yellow paper.</summary>
    static Stage Open()
    {
        Stage stage = Stage.Open<OtherScene>();
        stage.Wait(1.5f);
        stage.Tap(Tool.backgroundMenus[0].Find("tausta_nuoli_oikealle")!.Children[0]);
        stage.Wait(1);
        stage.Tap(Tool.backgroundMenus[1].Find("Kuva2")!);
        stage.Wait(1.5f);
        Choose(stage, "BrushBtn", "red_brush");
        return stage;
    }

    static void Choose(Stage stage, string tool, string item)
    {
        stage.Tap(Tool.navigationMenu.FindAnywhere(tool)!);
        stage.Wait(0.5f);
        stage.Tap(World.Scenes.Find(item)!);
        stage.Wait(0.5f);
    }

    public sealed class OtherScene : DrawingToolScene
    {
        public override string Folder => new DrawingToolScene().Folder;

        protected override PiirtoDataPao AddData(GameObject drawing, GameKit kit) => drawing.Add(new OtherData { kit = kit });
    }

    public sealed class OtherData : PiirtoDataPao
    {
        public static (bool ChangesPaper, bool KeepsStrokesApart, RectF? Area) Rules;

        /// <summary>Takes the paintbrush's place.</summary>
        public static BrushData? Magic;

        public override BrushData[] getBrushData() =>
            Magic is null ? base.getBrushData() : [base.getBrushData()[0], Magic, .. base.getBrushData()[2..]];

        public override void LoadBrushes()
        {
            base.LoadBrushes();
            if (Magic is not null) Magic.textures = base.getBrushData()[1].textures;
        }

        public override bool IsOnTheFlyBackgroundSwitchingWanted() => Rules.ChangesPaper;

        public override bool IsWantedToCollectDrawingChanges() => Rules.KeepsStrokesApart;

        public override bool LimitDrawingToVisibleScreenRectangle(out RectF rect)
        {
            rect = Rules.Area ?? default;
            return Rules.Area is not null;
        }
    }
}
