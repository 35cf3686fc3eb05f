using Skyline.Configuration.Assets;
using Skyline.Content.Missions.Shared;
using Skyline.Content.Ui.Kit;
using Skyline.Guidance.Conversations;
using Skyline.Localization;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units;

namespace Skyline.Content.Missions.Talks;

/// <summary>Turns every <see cref="Talk"/> of the game into a conversation, and names its speakers.</summary>
public sealed class TalkCatalogue
{
    private static readonly SpriteAssetId AcceptIcon = new("Answer.Accept");
    private static readonly SpriteAssetId DeclineIcon = new("Answer.Decline");
    private static readonly SpriteAssetId ReplyIcon = new("Answer.Reply");

    private readonly LocalizedFrasesDatabase _phrases;

    public TalkCatalogue(LocalizedFrasesDatabase phrases)
        : this(phrases, StaticFields.FindAll<Talk>())
    {
    }

    public TalkCatalogue(LocalizedFrasesDatabase phrases, IEnumerable<Talk> talks)
    {
        _phrases = phrases;
        Conversations = new ConversationDatabaseConfig([.. talks.Select(CreateConversation)]);
        var speakers = Conversations.Conversations.SelectMany(static talk => talk.AllUnitResponses).Select(static line => line.UnitId);
        Names = new UnitNamesConfig([.. speakers.OfType<UnitId>().Distinct().Select(id => new UnitNameConfig(id, NameOf(id)))]);
    }

    public static ConversationTypingConfig Typing => new(TypingDelay: 0.016f, WaitingTime: 2.6f);

    public ConversationDatabaseConfig Conversations { get; }

    public UnitNamesConfig Names { get; }

    public static SpriteAsset[] CreateIcons(UiIcons icons) =>
        [new(AcceptIcon, icons.Check), new(DeclineIcon, icons.Close), new(ReplyIcon, icons.Play)];

    private static SpriteAssetId IconOf(ActionType action) => action switch
    {
        ActionType.None => ReplyIcon,
        ActionType.Decline => DeclineIcon,
        _ => AcceptIcon,
    };

    private Conversation CreateConversation(Talk talk)
    {
        var responses = new List<UnitResponse>();
        var start = new List<string>();
        AddLines(talk.Lines, [start]);
        return new Conversation(talk.Id, responses, start);

        // The open ends are the lists of follow-ups that the next line joins.
        List<string>[] AddLines(IEnumerable<TalkLine> lines, List<string>[] openEnds)
        {
            foreach (var line in lines)
            {
                var before = openEnds;
                openEnds = line is TalkLine.Choice choice
                    ? [.. choice.Answers.SelectMany(answer => AddLines(answer.Replies, [AddLine(before, null, answer.Action)]))]
                    : [AddLine(before, ((TalkLine.Spoken)line).Speaker, null)];
            }

            return openEnds;
        }

        List<string> AddLine(List<string>[] openEnds, UnitId? speaker, ActionType? answer)
        {
            var id = $"talk.{talk.Name}.{responses.Count + 1}";
            var next = new List<string>();
            Array.ForEach(openEnds, end => end.Add(id));
            responses.Add(new UnitResponse
            {
                Id = id,
                UnitType = speaker is null ? UnitType.Player : UnitType.Neutral,
                UnitId = speaker,
                LineLocalized = Phrase(id),
                ShortLineLocalized = answer is null ? null : Phrase($"{id}.short"),
                ActionIcon = answer is null ? null : IconOf(answer.Value),
                Action = answer ?? ActionType.None,
                NextResponseIds = next,
            });
            return next;
        }
    }

    private LocalizedFrase NameOf(UnitId speaker) => _phrases.GetFrase($"hero.{speaker}.name") ?? Phrase($"speaker.{speaker}");

    private LocalizedFrase Phrase(string key) =>
        _phrases.GetFrase(key) ?? throw new InvalidOperationException($"A talk needs the phrase '{key}'.");
}
