/*
 * Tests the real animator of a unit, made from the Velkar template, with real clips and bones
 * under a stub unit. The constructor starts a container with fake cameras and webs and hangs the
 * animator below the unit in the scene. Tests then act through the animator or the unit's
 * attributes. They read the outcome from the clip parameters, bone positions, renderers, effects,
 * log or the calls that the fakes recorded. Frames are run where clips, timers or blends need
 * time.
 */
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Weapons;
using Skyline.Configuration.Settings;
using Skyline.Content.Characters;
using Skyline.Content.Effects;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Effects;
using Skyline.Presentation.Webs;
using Skyline.Tests.Ui.Hud;
using Skyline.Tests.Units;
using Skyline.TestSupport;
using Skyline.Units.Attributes;
using Skyline.Units.Bodies;
using Skyline.Units.Presets;
using Skyline.Units.Props;
using Skyline.Units.States;
using Skyline.Utilities.Pools;

namespace Skyline.Tests.Presentation.Animation;

public sealed class UnitAnimatorTests : GameTest
{
    /// <summary>
    /// Static, so the cast is built once for all tests, while the other fields are made anew for
    /// each test.
    /// </summary>
    private static readonly Cast Cast = new();

    private readonly Container _container;
    private readonly ICameraManager _cameras = Dummy.Of<ICameraManager>();
    private readonly IThirdPersonCamera _camera = Dummy.Of<IThirdPersonCamera>();
    private readonly IWebSpawner _webs = Dummy.Of<IWebSpawner>();
    private readonly IWebRenderer _web = Dummy.Of<IWebRenderer>();
    private readonly StubUnit _unit;
    private readonly UnitAnimator _animator;

    public UnitAnimatorTests()
    {
        // The fakes get their return values before the container starts. Spawn hands out the same
        // strand each time, so the calls for every web collect in one record.
        Dummy.Set(_cameras, nameof(ICameraManager.PlayerCamera), _camera);
        Dummy.Set(_webs, nameof(IWebSpawner.Spawn), _web);
        _container = Container.Start(Game, new Installer(_cameras, _webs), new NoPlayer());
        var settings = Dummy.Of<IUnitSettings>(
            (nameof(IUnitSettings.CalculatedConditions), Array.Empty<ICalculatedUnitAttributeCondition>()));
        var thing = new SceneObject("Unit");
        _unit = thing.Add(new StubUnit
        {
            State = new UnitState(settings, Dummy.Of<IAttackPowerConfiguration>()),
            Shadow = new SceneObject("Shadow", thing).Add(new SimpleBlobShadow()),
            Body = Dummy.Of<IUnitBody>((nameof(IUnitBody.Transform), thing)),
            CombatManager = Dummy.Of<ICombatManager>(),
        });
        Game.Scenes.Add(thing);
        // The unit is in the scene before the animator is made below it, and the container
        // supplies what the animator asks for.
        _animator = _container.InstantiateTemplate(Cast["velkar_default"].Template, parent: thing);
        _unit.Animator = _animator;
    }

    /// <summary>
    /// The engine's component under the animator. Tests read parameters here to see what really
    /// reached the clips, not what the wrapper remembers.
    /// </summary>
    private Animator Bones => _animator.Object.Require<Animator>();

    private IUnitAttributesState Attributes => _unit.State.Attributes;

    public override void Dispose()
    {
        // The container was started on the game, so it goes first, while the game is still there.
        _container.Dispose();
        base.Dispose();
    }

    [Fact]
    public void Parameters_outlast_a_change_of_clips_and_come_back_as_they_were_saved()
    {
        _animator.IsClimbing = true;
        var saved = UnitAnimatorUtility.SaveAnimationStates(Bones);
        // The new set has the same clips under another name, so this shows that the switch itself
        // doesn't reset the parameters.
        UnitAnimatorUtility.SwitchAnimatorController(Bones, new AnimationSet("Other", Bones.Set));
        Assert.True(Bones.GetBool("IsClimbing"));

        // Both values are changed after the save, so the restore has to bring back true and 0 and
        // can't pass by leaving things alone.
        _animator.IsClimbing = false;
        _animator.ClimbSpeed = 2f;
        UnitAnimatorUtility.RestoreAnimationState(saved, Bones);
        Assert.Equal((true, 0f), (Bones.GetBool("IsClimbing"), Bones.GetFloat("ClimbSpeed")));
    }

    [Fact]
    public void A_trigger_plays_its_variant_for_as_long_as_it_says_and_its_hit_lands_when_it_says()
    {
        var hits = new List<double>();
        // Clips raise other events too; only the time of the hit check is kept.
        _animator.RegisterAnimatorEvent(name => { if (name == AnimatorEventsConfig.CHECK_FOR_HIT) { hits.Add(Game.Clock.GameTime); } });
        var start = Game.Clock.GameTime;
        var kick = new AnimatorTriggerInfo("Attack", 3);

        var length = _animator.SetTrigger(kick);
        Frames(90);

        Assert.Equal(3, Bones.GetInt("AttackId"));
        Assert.Equal(_animator.GetDuration(kick), length);
        // The hit is due after the full length less the part that follows it: a trigger of 1 s
        // with 0.6 s after the hit would land at 0.4 s. Assert.Single also makes sure that it
        // lands just once.
        Assert.Equal(length - _animator.GetDurationAfterHit(kick), Assert.Single(hits) - start, 0.02);
    }

    [Fact]
    public void A_variant_that_no_clip_has_is_replaced_and_a_trigger_without_clips_takes_no_time()
    {
        // Asks repeatedly because the replacement may differ from call to call; each one must be a
        // variant that has a clip, 0 or 1.
        for (var i = 0; i < 20; i++)
        {
            Assert.True(_animator.SetTrigger("Defend", 7) > 0f);
            Assert.InRange(Bones.GetInt("DefendId"), 0, 1);
        }

        Assert.Contains("Can't find trigger Defend with index 7", Logged[0]);
        // Without any clip the trigger takes no time, but its index is still written and the log
        // says what is missing.
        Assert.Equal(0f, _animator.SetTrigger("Sneeze", 4));
        Assert.Equal(4, Bones.GetInt("SneezeId"));
        Assert.Contains("Trigger Sneeze 4 not inited in animator preset", Logged[^1]);
    }

    [Fact]
    public void Speeds_reach_the_clips_when_they_change_visibly()
    {
        _animator.MovementSpeed = 1f;
        // A change of 0.005 is too small to be passed on, while the later one of 0.02 is, so the
        // clips keep 1 here.
        _animator.MovementSpeed = 1.005f;
        Assert.Equal(1f, Bones.GetFloat("MovementSpeed"));
        _animator.MovementSpeed = 0.98f;
        Assert.Equal(0.98f, Bones.GetFloat("MovementSpeed"));

        // The turn speed and the x of the direction are one value: setting either changes the
        // other, and the clips get it as MoveSide.
        _animator.MovementDirection = new Vector2(0.5f, 1f);
        Assert.Equal(0.5f, _animator.TurnSpeed);
        _animator.TurnSpeed = 0.3f;
        Assert.Equal((new Vector2(0.3f, 1f), 0.3f), (_animator.MovementDirection, Bones.GetFloat("MoveSide")));
    }

    /// <summary>
    /// Left and right share one stance, and bare hands go back to 0.
    /// </summary>
    [Theory]
    [InlineData(WeaponEquipType.Left, 1)]
    [InlineData(WeaponEquipType.Right, 1)]
    [InlineData(WeaponEquipType.TwoHanded, 2)]
    [InlineData(WeaponEquipType.Hands, 0)]
    public void Each_way_to_hold_a_weapon_has_its_stance(WeaponEquipType hands, int stance)
    {
        _animator.SetWeaponType(hands, startTrigger: true);
        Assert.Equal(stance, Bones.GetInt("WeaponType"));
    }

    [Fact]
    public void An_invisible_unit_has_neither_body_nor_shadow_and_in_the_air_the_shadow_goes_alone()
    {
        var shadow = _unit.Shadow.Object.Add(new MeshRenderer());
        // Added to a hand after the animator was made, so the animator has to notice things that
        // its unit picks up later.
        var parcel = new SceneObject("Parcel", _animator.GetBone(HumanBone.RightHand)!).Add(new MeshRenderer());
        Attributes.TryApply(UnitAttributesUtility.InAir);
        // In the air only the shadow is hidden; the body must stay visible.
        Assert.Equal((false, true), (shadow.IsVisible, _animator.SelectedSkin!.IsVisible));

        Attributes.TryRemove(UnitAttributesUtility.InAir);
        Attributes.TryApply(UnitAttributesUtility.Invisible);
        Assert.True(_animator.Invisible.Value);
        Assert.Equal((false, false, false), (shadow.IsVisible, _animator.SelectedSkin!.IsVisible, parcel.IsVisible));

        Attributes.TryRemove(UnitAttributesUtility.Invisible);
        Assert.Equal((true, true, true), (shadow.IsVisible, _animator.SelectedSkin!.IsVisible, parcel.IsVisible));

        // Once it is out of the hand, the parcel no longer belongs to the unit, and hiding the
        // unit must not touch it.
        parcel.Object.SetParent(null);
        Assert.DoesNotContain(parcel, _animator.ActiveRenderers);
    }

    [Fact]
    public void A_unit_stands_as_its_mood_says_and_passes_its_time_until_it_does_something()
    {
        // The relaxed style has id 0 and the extra idle 2 for passing the time; the battle style
        // has id 1 for both.
        _animator.SetStyles(new UnitAnimationsStyle(0, [2], 0, UnitAnimationStyleType.Relax), false);
        _animator.SetStyles(new UnitAnimationsStyle(1, 1, 0, UnitAnimationStyleType.Battle), false);
        Assert.Equal(0, Idle());
        Attributes.TryApply(UnitAttributesUtility.InBattle);
        Assert.Equal(1, Idle());
        // On a pillar the style is frozen: leaving battle there keeps 1, and the change to 0 comes
        // only when OnPillar is removed.
        Attributes.TryApply(UnitAttributesUtility.OnPillar);
        Attributes.TryRemove(UnitAttributesUtility.InBattle);
        Assert.Equal(1, Idle());
        Attributes.TryRemove(UnitAttributesUtility.OnPillar);
        Assert.Equal(0, Idle());

        // Switching the unit off and on comes just before the frames are counted. The extra idle
        // must start after frame 535 and by frame 545.
        _unit.Object.IsActive = false;
        _unit.Object.IsActive = true;
        Frames(535);
        Assert.Equal(0, Idle());
        Frames(10);
        Assert.Equal(2, Idle());
        // An action ends the extra idle at once and brings back the style of the mood.
        _animator.HandleAction("move");
        Assert.Equal(0, Idle());

        int Idle() => Bones.GetInt("IdleStyleId");
    }

    [Fact]
    public void The_dead_stay_down()
    {
        _animator.Death(true, 1);
        // The attribute stays for the rest of the test, so it is Death(false) alone that lets the
        // unit rise at the end.
        Attributes.TryApply(UnitAttributesUtility.Dead);
        Frames(60);
        var head = _animator.GetBone(HumanBone.Head)!;
        Assert.True(head.Position.Y < 0.6f);
        // A return to idle, which would end other clips, must leave the head near the ground.
        _animator.InterruptToIdle();
        Frames(60);
        Assert.True(head.Position.Y < 0.6f);

        _animator.Death(false, 1);
        Frames(90);
        Assert.True(head.Position.Y > 1.2f);
    }

    [Fact]
    public void Clip_events_switch_parts_of_the_model_and_mark_the_unit()
    {
        var staff = new SceneObject("Staff", _animator.Object);
        // The first name is the event that shows the object, the second the one that hides it.
        _animator.BoneSettings.Add(new AnimatorGameObjectSettings("draw", "sheathe", staff));
        _animator.AnimatorEvent("sheathe");
        Assert.False(staff.IsActive);
        _animator.AnimatorEvent("draw");
        Assert.True(staff.IsActive);

        // Clips name attributes by text, and the text has to lead to the same attribute that the
        // code uses.
        _animator.ApplyUnitAttribute("Invulnerable");
        Assert.True(Attributes.Has(UnitAttributesUtility.Invulnerable));
        _animator.RemoveUnitAttribute("Invulnerable");
        Assert.False(Attributes.Has(UnitAttributesUtility.Invulnerable));
    }

    /// <summary>
    /// The offset is 1 along z. Attached to the body it turns with the unit, which faces +x, and
    /// ends at (1, 0) in x and z, with or without local parameters. Otherwise it keeps the world's
    /// axes and ends at (0, 1), even when the effect hangs on the bone.
    /// </summary>
    [Theory]
    [InlineData(false, false, false, 0f, 1f)]
    [InlineData(false, true, false, 1f, 0f)]
    [InlineData(false, true, true, 1f, 0f)]
    [InlineData(true, false, false, 0f, 1f)]
    public void Effects_sit_where_their_presets_want_them(bool onBone, bool onBody, bool local, float x, float z)
    {
        // The unit faces +x, so that what is ahead of it differs from what is ahead in the world.
        _unit.Object.Rotation = Maths.Euler(0f, 90f, 0f);
        var effect = _animator.CreateAndPlayEffect(new EffectPreset("Glow")
        {
            Effect = new EffectSelector("Glow"), Lifetime = 1f, NonHumanoidBone = "Root", Offset = Vector3.UnitZ,
            AttachToBoneRotation = onBone, AttachToBoneTranslation = onBody, UseLocalParameters = local,
        })!.Object;

        Assert.Equal(x, effect.Position.X, 0.01f);
        Assert.Equal(z, effect.Position.Z, 0.01f);
        // The parent decides what the effect follows later: the bone Root, which is the animator's
        // own object, the unit, or nothing.
        Assert.Equal(onBone ? _animator.Object : onBody ? _unit.Object : null, effect.Parent);
    }

    [Fact]
    public void A_hand_is_led_to_its_goal_and_given_back()
    {
        var hand = _animator.GetBone(HumanBone.LeftHand)!;
        var goal = new Vector3(-0.3f, 1.6f, 0.3f);
        _animator.IK.Enable = true;
        _animator.IK.GetPosition(Limb.LeftHand).SetPosition(goal);
        _animator.IK.GetPosition(Limb.LeftHand).SetWeight(1f, 0.5f);
        Frames(1);
        // The weight grows over half a second, so after one frame the hand is still far from its
        // goal. The 32 frames that follow outlast the blend.
        Assert.True(Vector3.Distance(hand.Position, goal) > 0.3f);
        Frames(32);
        Assert.Equal(0f, Vector3.Distance(hand.Position, goal), 0.01f);
        // Giving the hand back has no blend: a single frame returns it to its clip.
        _animator.IK.FreeAllPositions();
        Frames(1);
        Assert.True(Vector3.Distance(hand.Position, goal) > 0.3f);
    }

    [Fact]
    public void An_effect_for_a_bone_that_is_not_there_is_logged_and_costs_the_pool_nothing()
    {
        // The effect itself exists, and only the bone is wrong, so the failure comes from the
        // search for the bone.
        var wrong = new EffectPreset("Glow") { Effect = new EffectSelector("Glow"), Lifetime = -1f, NonHumanoidBone = "Tail" };
        using var log = new LogLines();
        Assert.Null(_animator.CreateAndPlayEffect(wrong));
        Assert.Contains("Error: Can't find bone Tail for Glow effect", log);

        var first = _animator.CreateEffect(new EffectPreset("Glow") { Effect = new EffectSelector("Glow"), Lifetime = -1f })!;
        // Puts one known element into the pool. If the failed request took it out and lost it, the
        // last line would get a different one.
        first.Get<EffectPoolableElement>()!.ReturnElement();
        Assert.Null(_animator.CreateAndPlayEffect(wrong));
        Assert.Same(first, _animator.CreateEffect(new EffectPreset("Glow") { Effect = new EffectSelector("Glow"), Lifetime = -1f }));
    }

    [Theory]
    [InlineData(0, EffectTags.DustLand)]
    [InlineData(1, EffectTags.RollLanding)]
    [InlineData(2, EffectTags.HardLanding)]
    public void Every_landing_shows_the_effect_of_its_weight(int variant, string effect)
    {
        // No effect is asked for here: the landing clip has to start it by its own event, which is
        // why some frames are run.
        var pools = _container.Resolve<PoolsManager>();
        _animator.SetTrigger("Land", variant);
        Frames(10);
        // A pool may hold elements that nobody uses, so only an active child shows that the effect
        // is playing.
        Assert.Contains(
            pools.Object.Scene!.Roots,
            root => root.Name == $"pool.{effect}" && root.Children.Any(static c => c.IsActive));
    }

    [Fact]
    public void Strands_of_clips_stay_for_their_time_or_until_they_are_hidden()
    {
        _animator.WebShoot(new WebSpawnConfig { From = HumanBone.RightHand, Lifetime = 0.5f });
        // Reading the calls also empties the record, so the result is dropped here to leave only
        // what WebHide causes.
        Dummy.Calls(_web);
        // A strand with a lifetime ignores WebHide and goes by itself after its 0.5 s, which the
        // 32 frames cover.
        _animator.WebHide();
        Assert.Empty(Dummy.Calls(_web));
        Frames(32);
        Assert.Equal("Despawn(True, False)", Dummy.Calls(_web));

        // Without a lifetime the strand doesn't run out and is there until WebHideAll.
        _animator.WebShoot(new WebSpawnConfig { From = HumanBone.RightHand });
        Frames(60);
        Dummy.Calls(_web);
        _animator.WebHideAll();
        Assert.Equal("Despawn(True, False)", Dummy.Calls(_web));
    }

    [Fact]
    public void Only_real_shakes_reach_the_camera()
    {
        _animator.CamShake(0f);
        // No duration is set, so it is 0, and a shake that takes no time is dropped like one
        // without strength.
        _animator.EulerShake(new EulerShakeSettings { Scale = 1f });
        Assert.Empty(Dummy.Calls(_camera));
        _animator.CamShake(0.5f);
        _animator.EulerShake(new EulerShakeSettings { Scale = 1f, Duration = 2f });
        Assert.Equal("Shake(0.5) Shake(1, 2)", Dummy.Calls(_camera));
    }

    private sealed class Installer(ICameraManager cameras, IWebSpawner webs) : IInstaller
    {
        public void InstallBindings(Bindings bindings)
        {
            // Glow is the only effect in this storage, so the presets in the tests have to use
            // that name.
            bindings.BindInstance(new EffectsDictionaryStorage(
                new EffectsDictionaryStorage.EffectContainer("Glow", new Template<EffectPoolableElement>("Glow", MakeGlow)))).AsSelf();
            bindings.BindEffectPools();
            bindings.BindObject(GameEffects.CreatePools()).AsSelf();
            bindings.BindInstance(new SceneObject("HUD").Add<Canvas>()).AsSelf();
            bindings.BindInstance(cameras).As<ICameraManager>();
            bindings.BindInstance(webs).As<IWebSpawner>();
            bindings.BindInstance(Dummy.Of<IGameFeaturesConfiguration>()).As<IGameFeaturesConfiguration>();
            bindings.BindInstance(Dummy.Of<IGameSettingsConfiguration>()).As<IGameSettingsConfiguration>();
        }

        private static SceneObject MakeGlow()
        {
            // The poolable element is what lets the pool take the object back through
            // ReturnElement and hand it out again.
            var thing = new SceneObject("Glow");
            thing.Add(new EffectPoolableElement());
            return thing;
        }
    }
}
