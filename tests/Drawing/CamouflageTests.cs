/*
 * Runs Camouflage on the one drawing in each room's folder, which must give no findings, and on a
 * small sheet where a ball lies on plain ground and the two colours decide whether it is named.
 */
using Pao.Play;

namespace Pao.Tests;

public sealed class CamouflageTests
{
    public static TheoryData<string> Rooms => [.. AllScenes.Rooms().Paths.Select(path => Path.GetFileNameWithoutExtension(path)!)];

    [Theory]
    [MemberData(nameof(Rooms))]
    public void What_stands_out_by_day_is_seen_at_night_and_in_each_season(string room) =>
        Assert.Empty(new Camouflage(Borrowing.Read(Assert.Single(Directory.GetFiles(AppFiles.PathOf("Rooms", room), "*.svg")))).Find());

    [Theory]
    [InlineData("#D4873A", "#86AE5B", "ball in the palette 'autumn'")]
    [InlineData("#A6D3DC", "#41709B", "ball in the palette 'night'")]
    [InlineData("#AC3F42", "#86AE5B", null)]
    [InlineData("#57884F", "#BFD07A", null)]
    public void What_loses_itself_is_named(string ball, string ground, string? expected)
    {
        // At half a pixel per unit the ball has a radius of 20 and about 1257 pixels, so it counts
        // as lost once 20 pairs along its edge do (0.55 × √1257 ≈ 19.5). It hangs on a hidden
        // group, so it is seen in the look that shows 'box'.
        string[] found = new Camouflage($"""
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 300"><path d="M0 0H400V300H0Z" fill="{ground}"/>
            <g id="box" display="none"><g id="ball"><circle cx="200" cy="150" r="40" fill="{ball}"/></g></g></svg>
            """).Find();

        if (expected is null) Assert.Empty(found);
        else Assert.Contains(found, fault => fault.StartsWith(expected));
    }
}
