namespace Velmora.Game.Tests.Story;

public sealed class AJFlowPlayerTests
{
    [Fact]
    public void Nodes_are_read_as_the_authoring_tool_writes_them()
    {
        var content = new BundlesController
        {
            BaseJSONFile = new AJLinkerOutputBase { SharedObjs = [Node("twice", AJType.Entity)] },
            CurrentChapterFlow = JsonMapper.Read<AJLinkerOutputChapterFlow>("""
                {"Objects":[
                    {"Type":"Comment","EType":8},
                    {"EType":4,"Properties":{"Text":"a line without an id"}},
                    {"EType":4,"Properties":{"Id":"twice"}},
                    {"EType":4,"Properties":{"Id":"red","Color":{"r":0.95,"g":0.05,"b":0,"a":1},"Zone":7}},
                    {"EType":4,"Properties":{"Id":"sad","Color":{"r":1,"g":0,"b":0,"a":1},"DetectedEmotion":2}}
                ]}
                """),
        };
        var player = new AJFlowPlayer(content, _ => { }, () => { });
        player.LoadChapterObjects();

        Assert.Equal(["red", "sad", "twice"], player.ObjectsList.Keys.Order());
        Assert.Equal(AJType.Entity, player.Find("twice")!.EType);
        Assert.Equal(EChEmotion.Angry_red, Emotions.Of(player.Find("red")!.Properties!));
        Assert.Equal(EChEmotion.Sad_purple, Emotions.Of(player.Find("sad")!.Properties!));
    }

    [Fact]
    public void A_story_may_run_far_without_its_reader()
    {
        const int Length = 200_000;
        var nodes = Enumerable.Range(0, Length).Select(i => Node(i.ToString(), AJType.Other, (i + 1).ToString())).ToList();
        nodes.Add(Node(Length.ToString(), AJType.DialogueFragment));
        var content = new BundlesController { BaseJSONFile = new() { SharedObjs = [] }, CurrentChapterFlow = new() { Objects = nodes } };
        AJFlowPlayer player = null!;
        player = new AJFlowPlayer(content, node => { if (node.EType == AJType.Other) player.Play(0); }, () => { });
        player.LoadChapterObjects();

        player.Load("0");

        Assert.Equal(Length.ToString(), player.GetCurrentObjectId());
    }

    private static AJObj Node(string id, AJType kind, string? next = null) => new()
    {
        EType = kind,
        Properties = new AJObjProps { Id = id, OutputPins = [new AJPin { Connections = next is null ? [] : [new AJConnection { Target = next }] }] },
    };
}
