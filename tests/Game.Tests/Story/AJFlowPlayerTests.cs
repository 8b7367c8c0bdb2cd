namespace Velmora.Game.Tests.Story;

public sealed class AJFlowPlayerTests
{
    [Fact]
    public void Nodes_are_read_as_the_authoring_tool_writes_them()
    {
        var flow = JsonMapper.Read<AJLinkerOutputChapterFlow>("""
            {"Objects":[
                null,
                {"Type":"Comment","EType":8},
                {"EType":4,"Properties":{"Text":"a line without an id"}},
                {"EType":4,"Properties":{"Id":"twice"}},
                {"EType":4,"Properties":{"Id":"red","Color":{"r":0.95,"g":0.05,"b":0,"a":1},"Zone":7}},
                {"EType":4,"Properties":{"Id":"sad","Color":{"r":1,"g":0,"b":0,"a":1},"DetectedEmotion":2}}
            ]}
            """)!;

        var nodes = StoryGraph.Of(flow, new AJLinkerOutputBase { SharedObjs = [Node("twice", AJType.Entity)] });

        Assert.Equal(["red", "sad", "twice"], nodes.Keys.Order());
        Assert.Equal(AJType.Entity, nodes["twice"].EType);
        Assert.Equal(EChEmotion.Angry_red, Emotions.Of(nodes["red"].Properties!));
        Assert.Equal(EChEmotion.Sad_purple, Emotions.Of(nodes["sad"].Properties!));
    }

    [Fact]
    public void A_story_may_run_far_without_its_reader()
    {
        const int Length = 200_000;
        var nodes = Enumerable.Range(0, Length).Select(i => Node(i.ToString(), AJType.Other, (i + 1).ToString())).ToList();
        nodes.Add(Node(Length.ToString(), AJType.DialogueFragment));
        var content = new BundlesController { Content = new BookContent { BookId = "long", Nodes = nodes.ToDictionary(node => node.Properties!.Id!) } };
        AJFlowPlayer player = null!;
        player = new AJFlowPlayer(content, node => { if (node.EType == AJType.Other) player.Play(0); }, () => { });

        player.Load("0");

        Assert.Equal(Length.ToString(), player.GetCurrentObjectId());
    }

    [Fact]
    public void Karma_that_a_later_chapter_inherits_stays_below_its_top()
    {
        var trust = new AJVariable { Variable = "Trust", Type = "Integer", Value = "5" };
        var content = new BundlesController
        {
            Content = new BookContent
            {
                BookId = "tale",
                Meta = new AJLinkerMeta { KarmaCurrency = "trust", KarmaTopLimit = 10 },
                Base = new AJLinkerOutputBase { GlobalVariables = [new AJNamespace { Namespace = "Currency", Variables = [trust] }] },
            },
        };
        var player = new AJFlowPlayer(content, _ => { }, () => { });
        player.Init(new SafeCurrenciesData());
        player.Set("Currency.Trust", 9);

        Assert.Equal(10, player.Carry(before: new Dictionary<string, int>(), later: new Dictionary<string, int> { ["Currency.Trust"] = 9 })["Currency.Trust"]);
    }

    private static AJObj Node(string id, AJType kind, string? next = null) => new()
    {
        EType = kind,
        Properties = new AJObjProps { Id = id, OutputPins = [new AJPin { Connections = next is null ? [] : [new AJConnection { Target = next }] }] },
    };
}
