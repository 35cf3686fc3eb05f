using System.Numerics;
using Skyline.Ai;
using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Models;
using Skyline.Content.City.Planning;
using Skyline.Content.Effects;
using Skyline.Content.Heroes.Shared.Strands;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Engine.Cameras;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Engine.Timeline;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Cutscenes;
using Skyline.Missions.Cutscenes.Providers;
using Skyline.Missions.Cutscenes.Rebinders;
using Skyline.Presentation.Webs;
using Skyline.Presentation.Webs.Timeline;

namespace Skyline.Content.Cutscenes.Shared;

/// <content>Who and what appears in the cutscene.</content>
internal sealed partial class ShotList
{
    private const float StrandFlight = 0.18f;
    private const float StrandFade = 0.25f;

    private readonly CutscenePlayerUnitProvider _player = new();
    private readonly List<ICutsceneRebinder> _heroRebinders = [];

    /// <summary>The story's lead, or in a portable cutscene whichever hero is there.</summary>
    public Actor Hero(Vector3 position, float heading)
    {
        var hero = CreateActor(Role.Velkar, position, heading, PersonalityClips.HeroicIdle, _player);
        AddForHero(new UnitRebinder
        {
            UnitProvider = _player, Root = hero.Object, Skin = hero.Animator, CharacterId = _isPortable ? null : Role.Lead,
        });
        if (!_isPortable)
        {
            Add(new LeadRebinder(_heroRebinders, CreateDouble(hero, _player)));
        }

        return hero;
    }

    /// <summary>A double for an enemy of the mission, who takes over where the double stands at the end.</summary>
    public Actor Enemy(Role role, Vector3 position, float heading, IClipSource idle)
    {
        var (enemy, unit) = (Extra(role, position, heading, idle), new CutsceneEnemyUnitProvider(new UnitId(role.Appearance)));
        Add(CreateDouble(enemy, unit));
        Add(new SetEnemyTacticRebinder { UnitProvider = unit, EnemyTactic = EnemyTactic.Wait });
        return enemy;
    }

    /// <summary>A double for a beaten enemy, who drops to his knee as the cutscene begins. His body is hidden meanwhile.</summary>
    public Actor Loser(Role role, Vector3 position, float heading)
    {
        Hide(new UnitId(role.Appearance));
        var loser = Extra(role, position, heading, ActingClips.Slump);
        loser.Play(ActingClips.Collapse, fade: 0f);
        Effect([DustParticles.GroundRing(8, 3f)], position, at: ActingClips.KneeHits);
        Sound(Sounds.BodyFall, at: ActingClips.KneeHits);
        return loser;
    }

    /// <summary>Keeps an enemy of the mission out of the picture, if he is still there.</summary>
    public void Hide(UnitId enemy) => Add(new UnitDisableRebinder { UnitProvider = new CutsceneEnemyUnitProvider(enemy) });

    /// <summary>Somebody who exists only in the cutscene.</summary>
    public Actor Extra(Role role, Vector3 position, float heading, IClipSource? idle = null) =>
        CreateActor(role, position, heading, idle ?? LocomotionClips.Idle, liveUnit: null);

    public Mover Prop(SceneObject prop, Vector3 position, float heading = 0f) => new(this, prop, position, heading);

    /// <summary>The car that flees in the mission; the cutscene is set around it, with z ahead.</summary>
    public Mover CarAtOrigin()
    {
        _stage.IsAtCar = true;
        var car = Prop(new SceneObject("Car"), Vector3.Zero);
        Add(new CarRebinder { CutsceneCarProvider = new CutsceneCarProvider(), Root = car.Object });
        return car;
    }

    /// <summary>Lets a shot keep the fleeing car in the middle.</summary>
    public VirtualCamera AimAtCar()
    {
        var aim = CreateCamera("Aim");
        Add(new VirtualCameraLookAtCarRebinder { CutsceneCarProvider = new CutsceneCarProvider(), TargetVirtualCamera = aim });
        return aim;
    }

    /// <summary>Takes a district's barrier away from the current shot on, until the next mission sets the districts up.</summary>
    public void HideBarrier(District district)
    {
        var placeholder = new SceneObject("Barrier", Root);
        Add(new ActivationTrack { Binding = placeholder, Clips = [new ClipSpan(0f, Start)], Stays = true });
        Add(new DistrictLockerRebinder { DistrictId = new DistrictId(district.ToString()), Locker = placeholder });
    }

    /// <summary>A strand from the hero's right hand to a thing.</summary>
    public void Strand(Actor hero, Mover thing, float at, float seconds)
    {
        var (from, to) = (Link(hero.Animator.GetBone(HumanBone.RightHand)!), Link(thing.Object));
        AddForHero(new PositionLinkRebinder { UnitProvider = _player, TargetPositionLink = from, PositionLinkBone = HumanBone.RightHand });

        var (shot, holds) = (Start + at, Start + at + StrandFlight);
        var strand = new SceneObject("Strand", Root);
        Add(new MathWebTrack
        {
            Binding = strand.Add(new TimelineMathWebController { Line = strand.Add(Props.CreateThread()), LineWidth = 0.06f }),
            Clips =
            [
                new(new(shot, StrandFlight, EaseIn: StrandFlight), WebState.Spawn, WebShapes.Thrown, from, to),
                new(new(holds, seconds, EaseIn: seconds), WebState.Spawned, WebShapes.Thrown, from, to),
                new(new(holds + seconds, StrandFade, EaseOut: StrandFade), WebState.Destroy, WebShapes.Released, null, null),
            ],
        });
        Sound(Sounds.StrandShot, at);
        Sound(Sounds.StrandHold, at + StrandFlight);

        PositionLink Link(SceneObject anchor) => new SceneObject("Link", Root).Add(new PositionLink { Anchor = anchor });
    }

    internal SkeletalClip Bake(IClipSource clip) => _catalogue.Cast.Common.Clips[clip];

    /// <summary>Adds a rebinder that is left out when a double plays the hero.</summary>
    internal void AddForHero(ICutsceneRebinder rebinder) => (_isPortable ? _rebinders : _heroRebinders).Add(rebinder);

    private static UnitRebinder CreateDouble(Actor actor, ICutsceneUnitProvider unit) =>
        new() { UnitProvider = unit, Root = actor.Object, Skin = actor.Animator, BindOnlyFinalPosition = true };

    private Actor CreateActor(Role role, Vector3 position, float heading, IClipSource idle, ICutsceneUnitProvider? liveUnit)
    {
        var (avatar, body) = (_catalogue.Cast[role.Appearance], new SceneObject(role.Appearance));
        var skin = new SceneObject("Skin", body);
        skin.Add(new ModelPrefetch(avatar.Model));
        var animator = avatar.Model.AttachTo(skin, avatar.Animations);
        animator.Culling = AnimatorCulling.Never;
        if (avatar.Model.GearNames.Contains("Shield") && avatar.Model.Gear("Shield") is var shield)
        {
            skin.Add(new SkinnedRenderer { Lods = shield.Levels, Material = shield.Material, Animator = animator, OutlineWidth = 0.011f });
        }

        var actor = new Actor(this, role, animator, position, heading, idle) { Model = avatar.Model, LiveUnit = liveUnit };
        _actors.Add(actor);
        return actor;
    }
}
