using System.Diagnostics;
using Microsoft.AspNetCore.Http;
using Pao.Rooms.Hall;

namespace Pao.Tests;

public sealed class LiveWeatherTests : IDisposable
{
    const string Key = "0123456789abcdef0123456789abcdef";

    readonly List<string> log = [];

    public LiveWeatherTests() => Log.Written += Note;

    public void Dispose()
    {
        Log.Written -= Note;
        SetService(null, null);
    }

    [Theory]
    [InlineData("211", "thunder cloud cloud cloud", "It's thunder")]
    [InlineData("311", "rain cloud cloud cloud", "Drizzling water")]
    [InlineData("500", "rain cloud cloud cloud", "Raining")]
    [InlineData("601", "snow cloud cloud cloud", "It's snowing")]
    [InlineData("741", "fog cloud cloud cloud", "It's foggy")]
    [InlineData("800", "", "Clear skies")]
    [InlineData("804", "cloud cloud cloud", "Overcast")]
    [InlineData("802", "cloud", "Some clouds")]
    [InlineData("4", "", null)]
    public void Shows_what_the_service_says(string code, string shown, string? message)
    {
        string? address = null;
        using var server = new WebServer(new()
        {
            ["/data/2.5/weather"] = context =>
            {
                address = context.Request.QueryString.Value;
                return context.Response.WriteAsync($"<current><weather number=\"{code}\" value=\"x\"/></current>");
            },
        });
        SetService(server.Address, Key);
        Assert.Equal(shown.Split(' ', StringSplitOptions.RemoveEmptyEntries).Order(), Play("Weather ID"));
        Assert.Equal($"?q=Stora%20Byn&mode=xml&APPID={Key}", address);
        if (message is not null) Assert.Contains(message, log);
        Assert.DoesNotContain(log, line => line.Contains(Key));
    }

    [Theory]
    [InlineData("no xml")]
    [InlineData("<current><weather/></current>")]
    [InlineData("<!DOCTYPE current [<!ENTITY code \"500\">]><current><weather number=\"&code;\"/></current>")]
    public void An_answer_without_sense_leaves_the_sky_empty(string answer)
    {
        using var server = new WebServer(new() { ["/data/2.5/weather"] = context => context.Response.WriteAsync(answer) });
        SetService(server.Address, Key);
        Assert.Empty(Play("answer"));
    }

    [Fact]
    public void An_answer_that_would_take_minutes_to_read_is_not_waited_for()
    {
        string endless = string.Concat(Enumerable.Repeat("<a>", 80_000));
        using var server = new WebServer(new() { ["/data/2.5/weather"] = context => context.Response.WriteAsync(endless) });
        SetService(server.Address, Key);
        var watch = Stopwatch.StartNew();
        Play("ERROR: ");
        Assert.InRange(watch.Elapsed.TotalSeconds, 0, 5);
    }

    [Theory]
    [InlineData(null, "No weather service")]
    [InlineData("http://weather.example", "No weather service")]
    [InlineData("http://127.0.0.1:1", "ERROR: ")]
    public void Without_a_service_that_answers_the_weather_is_made_up(string? address, string reason)
    {
        SetService(address, Key);
        Play(reason);
        Assert.DoesNotContain(log, line => line.Contains(Key) || line.Contains("example"));
    }

    void Note(LogEntry entry)
    {
        lock (log) log.Add(entry.Text);
    }

    static void SetService(string? address, string? key)
    {
        Environment.SetEnvironmentVariable("PAO_WEATHER_ADDRESS", address);
        Environment.SetEnvironmentVariable("PAO_WEATHER_KEY", key);
    }

    /// <summary>Waits for a line of the log, and tells what is shown then.</summary>
    IEnumerable<string> Play(string end)
    {
        List<GameObject> decorations = [];
        using Stage stage = Stage.Open(scene =>
        {
            scene.Add(new WeatherObjectController
            {
                City = "Stora Byn",
                clouds = Make("cloud", "cloud", "cloud"),
                rain = Make("rain"),
                snow = Make("snow"),
                fog = Make("fog"),
                thunder = Make("thunder"),
            });

            List<GameObject> Make(params string[] names)
            {
                List<GameObject> made = [.. names.Select(name => scene.Add(name))];
                decorations.AddRange(made);
                return made;
            }
        });
        Assert.True(SpinWait.SpinUntil(() =>
        {
            stage.Frame();
            lock (log) return log.Exists(line => line.Contains(end));
        }, 10_000));
        return [.. decorations.Where(o => o.IsActive).Select(o => o.Name).Order()];
    }
}
