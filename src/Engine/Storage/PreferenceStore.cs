namespace Pao.Engine;

/// <summary>
/// The preferences of one folder: read once, kept in memory, written by a timer's thread shortly after a change. They belong to the app
/// that opened them first: a second one that saved what it knows would undo all that the first has saved since.
/// </summary>
sealed class PreferenceStore : IDisposable
{
    static readonly TimeSpan writeDelay = TimeSpan.FromSeconds(0.3);
    static readonly TimeSpan retryDelay = TimeSpan.FromSeconds(5);

    /// <summary>What Windows, Linux and macOS call a file that somebody else holds.</summary>
    static readonly int[] inUse = [unchecked((int)0x80070020), 11, 35];

    readonly Lock gate = new();
    readonly Lock writing = new();
    readonly PreferenceFiles files;
    readonly Timer timer;
    readonly FileStream? ownership;
    bool changed;

    public PreferenceStore(string folder)
    {
        files = new PreferenceFiles(folder);
        ownership = Own(folder + ".lock");
        timer = new Timer(_ => Save());
    }

    public bool BelongToAnother { get; private set; }

    /// <summary>Read when first needed: the app asks whose they are before it has a log that could tell of damage.</summary>
    Dictionary<string, object> Values => field ??= files.Load(setsAside: !BelongToAnother);

    public T Get<T>(string key, T fallback)
    {
        lock (gate)
        {
            var value = Values.GetValueOrDefault(key);
            if (value is LargeText large) value = files.Read(large);
            return value is T found ? found : fallback;
        }
    }

    public void Set<T>(string key, T value) where T : notnull
    {
        lock (gate)
        {
            if (Values.TryGetValue(key, out var old) && old is T same && EqualityComparer<T>.Default.Equals(same, value)) return;
            Values[key] = value is string { Length: > LargeText.MinLength } text ? new LargeText(text) : value;
            Changed();
        }
    }

    public void Change(IEnumerable<KeyValuePair<string, object?>> changes)
    {
        lock (gate)
            foreach (var (key, value) in changes)
                if (value is null) Delete(key);
                else Set(key, value);
    }

    public bool Has(string key)
    {
        lock (gate) return Values.ContainsKey(key);
    }

    public void Delete(string key)
    {
        lock (gate)
            if (Values.Remove(key)) Changed();
    }

    public void DeleteAll()
    {
        lock (gate)
        {
            if (Values.Count == 0) return;
            Values.Clear();
            Changed();
        }
    }

    public void Flush()
    {
        lock (gate)
            if (changed) timer.Change(TimeSpan.Zero, Timeout.InfiniteTimeSpan);
    }

    public void Dispose()
    {
        Save();
        timer.Dispose();
        ownership?.Dispose();
    }

    /// <summary>Holds a file that nobody else can open, until this app ends in any way.</summary>
    FileStream? Own(string file)
    {
        try
        {
            return new FileStream(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            BelongToAnother = inUse.Contains(e.HResult);
            return null;
        }
    }

    // Only the first change starts the clock: a value that changes every frame is saved all the same.
    void Changed()
    {
        if (!changed && BelongToAnother) Log.Warning("Another app is using these preferences, so nothing is saved in this run.");
        if (!changed) timer.Change(writeDelay, Timeout.InfiniteTimeSpan);
        changed = true;
    }

    void Save()
    {
        lock (writing)
        {
            KeyValuePair<string, object>[] current;
            lock (gate)
            {
                if (!changed || BelongToAnother) return;
                changed = false;
                current = [.. Values];
            }
            try
            {
                files.Save(current);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                Log.Error(e, "Preferences could not be saved");
                lock (gate) changed = true;
                timer.Change(retryDelay, Timeout.InfiniteTimeSpan);
            }
        }
    }
}
