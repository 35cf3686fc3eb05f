using Skyline.Configuration.Assets;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Townsfolk;
using Skyline.Content.Characters.Units;
using Skyline.Content.Missions.Shared;
using Skyline.Content.Missions.Talks;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Phases;
using Skyline.Presentation.Animation;
using Skyline.World.Interaction;
using Skyline.World.Registry;

namespace Skyline.Content.Missions.Side;

/// <summary>One of the townsfolk, who waits at a place and has one talk.</summary>
public sealed class QuestGiver(UnitId person, SpawnPointId place, Talk talk)
{
    private const float TalkRadius = 3.5f;

    public InteractableObjectConfig Config { get; } = new(talk.Name, new GameObjectAssetId($"QuestGiver.{talk.Name}"), place);

    /// <summary>What the person does while waiting, by turns with waving.</summary>
    public TriggerId Gesture { get; init; } = TownsfolkClips.Search;

    /// <summary>Said instead while the mission runs; without it there is no talking then.</summary>
    public Talk? DuringMission { get; init; }

    /// <summary>Makes the steps that follow the talk.</summary>
    public Func<IInteractionAction[]> Afterwards { get; init; } = static () => [];

    /// <summary>Whether the person comes running when spawned, to a hero who cannot leave.</summary>
    public bool RunsUp { get; init; }

    /// <summary>Phase actions find the figure under the person's id.</summary>
    public GameObjectAsset CreateTemplate(Cast cast) => new(Config.AssetId, new Template<InteractableObject>(talk.Name, () => Build(cast))
    {
        // Faces south, the way from which a place is entered.
        Rotation = Maths.Euler(0f, 180f, 0f),
    });

    private SceneObject Build(Cast cast)
    {
        var root = new SceneObject(talk.Name);
        var avatar = cast[person];
        var figure = avatar.Template.Build();
        figure.SetParent(root, keepWorld: false);
        figure.Add(new GameObjectRegistrar(person));
        var animator = figure.Require<UnitAnimator>();
        var marker = new SceneObject("Marker", root);
        marker.Add(new SpeechMarker(avatar.Model.Skeleton.Proportions.Height));
        InteractableObject.AddZone(root, TalkRadius);
        root.Add(new InteractableObject
        {
            CanInteractDuringActiveMission = DuringMission is not null,
            IndicatorAnchor = marker,
            StartActions = [.. RunsUp ? figure.Add<RunUp>().CreateSteps() : [], .. TalkSteps.For(talk, root, DuringMission, Afterwards())],
            IdleActions = [.. TalkSteps.Waiting(Gesture, animator), .. TalkSteps.Waiting(TownsfolkClips.Beckon, animator)],
        });
        return root;
    }
}
