using Mox.Kaprio;
using Mox.Kaprio.JSON;
using Mox.Kaprio.Seasons;

namespace Pao.Tests;

public sealed class JsonTests
{
    sealed class Config : Asset;

    sealed class Data
    {
        public int number = 3;
        [Copied] string marked = "m";
        string hidden = "hidden";
        public string Property { get; set; } = "p";
        public string Name { get; set; } = "Nuli";
        public Action? action = () => { };
        public Func<int, int>? function = x => x;
        [NonSerialized] public int passing = 7;
        public Config config = new();
        public Data? friend;

        public (string, string) Private => (marked, hidden);

        public void SetPrivate(string value) => (marked, hidden) = (value, value);
    }

    sealed class Values
    {
        public Vector2 point = new(1, 2);
        public Vector3 place = new(1, 2, 3);
        public Vector2? aim = new(4, 5);
        public Quaternion turn = new(0, 0, 1, 0);
        public Color color = new(1, 2, 3, 4);
        public RectF area = new(1, 2, 3, 4);
        public DateTime day = new(2026, 12, 13, 8, 0, 0, DateTimeKind.Utc);
        public Dictionary<string, List<Vector2>> lines = new() { ["å\""] = [Vector2.One] };
    }

    [Fact]
    public void Only_what_a_scene_would_set_is_written()
    {
        var data = new Data { friend = new Data { number = 4 } };
        data.friend.friend = data;
        Assert.Equal("""{"number":3,"marked":"m","friend":{"number":4,"marked":"m","Name":"Nuli"},"Name":"Nuli"}""",
            JSONWrapper.Serialize(data));
    }

    record struct Step(int Length, Action? Next)
    {
        public int Doubled { get; set; }
    }

    [Fact]
    public void Of_a_record_the_values_in_its_head_are_written() =>
        Assert.Equal("""{"Length":3}""", JSONWrapper.Serialize(new Step(3, () => { }) { Doubled = 6 }));

    [Fact]
    public void Only_what_is_written_is_read()
    {
        Data data = JSONWrapper.Deserialize<Data>(
            """{"number":5,"marked":"read","hidden":"x","Property":"x","passing":1,"Name":"Lulu","unknown":[1]}""")!;
        Assert.Equal((5, ("read", "hidden"), "p", 7, "Lulu"), (data.number, data.Private, data.Property, data.passing, data.Name));
    }

    [Fact]
    public void Values_come_back_exactly()
    {
        string text = JSONWrapper.Serialize(new Values());
        Assert.Contains("""{"point":{"x":1.0,"y":2.0},"place":{"x":1.0,"y":2.0,"z":3.0},"aim":{"x":4.0,"y":5.0},""", text);
        Assert.Contains(""""turn":{"x":0.0,"y":0.0,"z":1.0,"w":0.0},"""", text);
        Assert.Equal(text, JSONWrapper.Serialize(JSONWrapper.Deserialize<Values>(text)));
        Assert.Equal(new Color(1, 2, 3, 4), JSONWrapper.Deserialize<Values>(text)!.color);
        Assert.Equal(new RectF(1, 2, 3, 4), JSONWrapper.Deserialize<Values>(text)!.area);
    }

    sealed class Friend(string name)
    {
        public string Name { get; } = name;
    }

    sealed class Named
    {
        public int stars;
        public string Name { get; } = "?";
    }

    sealed class Called
    {
        public int stars;
        public string Name => "always";
    }

    sealed class Page
    {
        public List<string> colours = ["red", "blue"];
        public readonly List<int> stars = [1];
        public Dictionary<string, int> counts = new() { ["a"] = 1 };
        public Friend friend = new("Nuli");
        public Named named = new();
        public Called called = new();
        public DateAndTime day = new(2024, 12, 24, 18, 0, 0);
        public DateRange season = new(new FlexibleDate(-1, 12, -4, 8, 30), new FlexibleDate(2027, 1, 6, 9, 0));
    }

    [Fact]
    public void A_document_comes_back_as_it_was_however_often_it_is_loaded()
    {
        var page = new Page();
        page.colours.Clear();
        page.stars.Add(2);
        page.named.stars = page.called.stars = 5;
        string first = JSONWrapper.Serialize(page), text = first.Replace("\"?\"", "\"Tirra\"");
        for (int i = 0; i < 3; i++)
        {
            page = JSONWrapper.Deserialize<Page>(text)!;
            Assert.Equal(text, JSONWrapper.Serialize(page));
        }
        Assert.Equal(("Nuli", "Tirra", 5, 5), (page.friend.Name, page.named.Name, page.named.stars, page.called.stars));
        Assert.Equal(new DateAndTime(2024, 12, 24, 18, 0, 0), page.day);
        Assert.Equal((-1, 12, -4, 8, 30), (page.season.startDate.Year, page.season.startDate.Month, page.season.startDate.Day,
            page.season.startDate.Hour, page.season.startDate.Minutes));
        Assert.Equal((2027, 9), (page.season.endDate.Year, page.season.endDate.Hour));
    }

    [Fact]
    public void Nodes_keep_their_order_and_give_back_what_was_put_in()
    {
        var node = new NodeDictionary
        {
            ["z"] = "2026-01-01T00:00:00", ["place"] = Vector3.UnitY, ["count"] = 3, ["inner"] = new NodeDictionary { ["on"] = true },
        };
        NodeDictionary read = JSONWrapper.Deserialize<NodeDictionary>(JSONWrapper.Serialize(node))!;
        foreach (NodeDictionary each in (NodeDictionary[])[node, read])
        {
            Assert.Equal(["z", "place", "count", "inner"], each.Keys);
            Assert.Equal("2026-01-01T00:00:00", each.Get<string>("z"));
            Assert.Equal(Vector3.UnitY, each.Get<Vector3>("place"));
            Assert.Equal(3, each.Get<int>("count"));
            Assert.True(each.Get<NodeDictionary>("inner").Get<bool>("on"));
        }
    }

    [Fact]
    public void Bytes_hold_the_same_as_the_object()
    {
        byte[] bytes = BSONWrapper.Serialize(new Dictionary<string, int> { ["stars"] = 3 });
        Assert.Equal(3, BSONWrapper.Deserialize<Dictionary<string, int>>(bytes)!["stars"]);
    }
}
