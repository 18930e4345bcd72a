namespace Mox.Kaprio.Analytics;

/// <summary>Holds the connection to the service that counts events.</summary>
public sealed class AppWideScenaServiceAnalytics : AppWideKompo<AppWideScenaServiceAnalytics>
{
    /// <summary>A consent that is never given on behalf of a child.</summary>
    const string RefusedConsent = "pipl";

    public static IUsageAnalytics Service { get; set; } = new AnalyticsFile();

    public override bool DebugThisClass => false;

    public override string Namespace => "Analytics";

    public void Event(string eventName, IReadOnlyDictionary<string, object?> parameters) => Service.Record(eventName, parameters);

    protected override void Awake() => StartRoutine(Connect());

    IEnumerator<Wait> Connect()
    {
        Log("Scena service analytics up!");
        Task start = Service.Initialize("production");
        yield return Wait.Until(() => start.IsCompleted);
        start.GetAwaiter().GetResult();

        Task<IReadOnlyList<string>> question = Service.FindRequiredConsents();
        yield return Wait.Until(() => question.IsCompleted);
        IReadOnlyList<string> identifiers = question.GetAwaiter().GetResult();
        Log(identifiers.Count == 0 ? "Consent identifiers list was empty." : "Got list of: \n" + string.Join(' ', identifiers));
        if (identifiers.Contains(RefusedConsent)) Service.AnswerConsent(RefusedConsent, agreed: false);
    }
}
