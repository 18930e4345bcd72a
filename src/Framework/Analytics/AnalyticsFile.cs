using System.Text.Encodings.Web;
using System.Text.Json;

namespace Mox.Kaprio.Analytics;

/// <summary>
/// Both services in a file of the data folder, one line of JSON for each event. Nothing leaves the machine, and nothing is written
/// unless the setting "analytics_consent" is true.
/// </summary>
public sealed class AnalyticsFile : IUsageAnalytics, IPageTracking
{
    public const string FileName = "analytics.jsonl", ConsentSetting = "analytics_consent";

    static readonly JsonSerializerOptions json = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    bool isRefused;

    public Task Initialize(string environment) => Task.CompletedTask;

    /// <summary>None: the setting has the answer.</summary>
    public Task<IReadOnlyList<string>> FindRequiredConsents() => Task.FromResult<IReadOnlyList<string>>([]);

    public void AnswerConsent(string identifier, bool agreed) => isRefused |= !agreed;

    public void Record(string eventName, IReadOnlyDictionary<string, object?> parameters) =>
        Write(new { time = Calendar.Now, @event = eventName, parameters });

    public void CollectLifecycleData() => Write(new { time = Calendar.Now, lifecycle = "start" });

    public void PauseCollectingLifecycleData() => Write(new { time = Calendar.Now, lifecycle = "pause" });

    public void TrackState(string pageName, IReadOnlyDictionary<string, string> contextData) =>
        Write(new { time = Calendar.Now, page = pageName, context = contextData });

    void Write(object line)
    {
        if (isRefused || !bool.TryParse(Settings.Get(ConsentSetting), out bool agreed) || !agreed) return;
        try
        {
            File.AppendAllText(DataFolder.File(FileName), JsonSerializer.Serialize(line, json) + "\n");
        }
        catch (Exception e)
        {
            // Whatever is wrong with the file or a payload, the game that reported goes on.
            Log.Error(e, $"An event could not be written to {FileName}");
        }
    }
}
