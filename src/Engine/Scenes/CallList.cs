using System.Collections.Concurrent;
using System.Reflection;

namespace Pao.Engine;

/// <summary>The components that implement one callback, in their order. They may come and go while it runs.</summary>
sealed class CallList(string method, Action<Component> call)
{
    /// <summary>A member that left and came back has a new membership; the old entry drops out at the next run.</summary>
    readonly record struct Member(Component Component, int Membership);

    readonly ConcurrentDictionary<Type, bool> implementers = new();
    readonly List<Member> members = [], joining = [];
    bool isRunning;

    public void Join(Component component)
    {
        Type type = component.GetType();
        // Not GetOrAdd, which would make garbage for every component that there is.
        if (!implementers.TryGetValue(type, out bool isWanted)) implementers[type] = isWanted = Implements(type);
        if (!isWanted) return;
        var member = new Member(component, component.Membership);
        if (isRunning) joining.Add(member);
        else Insert(member);
    }

    public void Run()
    {
        isRunning = true;
        int kept = 0;
        for (int i = 0; i < members.Count; i++)
        {
            Member member = members[i];
            if (member.Component.Membership != member.Membership) continue;
            members[kept++] = member;
            Lifecycle.Guard(call, member.Component, method);
        }
        members.RemoveRange(kept, members.Count - kept);
        isRunning = false;

        foreach (Member member in joining) Insert(member);
        joining.Clear();
    }

    void Insert(Member member)
    {
        int at = members.Count;
        while (at > 0 && members[at - 1].Component.Order > member.Component.Order) at--;
        members.Insert(at, member);
    }

    bool Implements(Type type) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic,
            [])!.DeclaringType != typeof(Component);
}
