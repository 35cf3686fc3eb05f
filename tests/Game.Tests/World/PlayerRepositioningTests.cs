/*
 * Checks where the repositioning service puts the hero: on a web anchor near the mission's spawn
 * point, or at the mission's entry point. The constructor wires the service to dummies and keeps
 * hold of the unit state, the mission and the list of handles. A test alters these, calls the
 * service and reads the position of the hero's scene object.
 */
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Missions.Flow;
using Skyline.Missions.Phases;
using Skyline.Movement.Anchors;
using Skyline.Presentation.Animation;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Bodies;
using Skyline.Units.Player;
using Skyline.Units.States;
using Skyline.World.Repositioning;

namespace Skyline.Tests.World;

public sealed class PlayerRepositioningTests : GameTest
{
    private static readonly Vector3 Start = new(0f, 0f, 100f);

    private readonly SceneObject _hero = new("Hero");
    private readonly IUnitState _state = Dummy.Of<IUnitState>((nameof(IUnitState.Attributes), Dummy.Of<IUnitAttributesState>()));
    private readonly IMissionInfo _mission = Dummy.Of<IMissionInfo>();
    /// <summary>
    /// The service sees this very list through its provider, so handles added after construction
    /// still count.
    /// </summary>
    private readonly List<IWebHandle> _handles = [];
    private readonly PlayerRepositioningService _service;

    public PlayerRepositioningTests()
    {
        var player = Dummy.Of<IUnit>(
            (nameof(IUnit.Body), Dummy.Of<IUnitBody>((nameof(IUnitBody.Transform), _hero))),
            (nameof(IUnit.Animator), Dummy.Of<IUnitAnimator>((nameof(IUnitAnimator.SkinTransform), new SceneObject("Skin")))),
            (nameof(IUnit.CombatManager), Dummy.Of<ICombatManager>()),
            (nameof(IUnit.State), _state),
            (nameof(IUnit.IsExist), true));
        _service = new PlayerRepositioningService(
            Dummy.Of<IPlayerProvider>((nameof(IPlayerProvider.Player), player)),
            Dummy.Of<IWebHandlesProvider>((nameof(IWebHandlesProvider.All), _handles)),
            Dummy.Of<ISpawnPointsProvider>((nameof(ISpawnPointsProvider.Get), Dummy.Of<ISpawnPoint>(("Position", Start)))),
            Dummy.Of<ICurrentMissionInfoProvider>((nameof(ICurrentMissionInfoProvider.CurrentMissionInfo), _mission)));
    }

    /// <summary>
    /// Anchors are pairs of x and y offsets from Start. In the first case (24, 18) is exactly 30
    /// away and counts as nearby, while the higher (5, 40) is about 40.3 away and does not. In the
    /// second both are too far, at 50 and 40.3, so the closest wins.
    /// </summary>
    [Theory]
    [InlineData(new[] { 10f, 5f, 24f, 18f, 5f, 40f }, 24f, 18f)]
    [InlineData(new[] { 50f, 0f, 35f, 20f }, 35f, 20f)]
    [InlineData(new float[0], 0f, 0f)]
    public void The_hero_perches_on_the_highest_anchor_nearby_or_else_the_closest(float[] anchors, float x, float y)
    {
        // These two hang 29 above Start, higher than the expected anchors, so the hero would land
        // there if car or enemy handles counted.
        _handles.Add(Dummy.Of<IWebHandle>(("Position", Start + Maths.Up * 29f), ("IsFixed", true), ("Type", WebHandleType.Car)));
        _handles.Add(Dummy.Of<IWebHandle>(("Position", Start + Maths.Up * 29f), ("IsFixed", true), ("IsEnemy", true)));
        _handles.AddRange(anchors.Chunk(2).Select(static at =>
            Dummy.Of<IWebHandle>(("Position", Start + new Vector3(at[0], at[1], 0f)))));

        var moving = _service.MoveToClosestMissionPoint();
        Frames(3);
        Assert.Equal(Start + new Vector3(x, y, 0f), _hero.Position);
        // On an anchor he looks back towards Start, along -X, which is heading 270.
        Assert.Equal(x > 0f ? 270f : 0f, Maths.Heading(_hero.Forward), 0.01f);
        Assert.False(moving.IsCompleted);
        // The position is already set, but the task completes only once the hero is on the ground.
        Dummy.Set(_state, nameof(IUnitState.IsOnGround), true);
        Frames(1);
        Assert.True(moving.IsCompletedSuccessfully);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task An_entry_point_moves_the_hero_only_if_it_asks_to(bool moves)
    {
        var entry = new SceneObject("Entry") { Position = Vector3.One }.Add(new PlayerEntryPoint { MovePlayerToSpawnPoint = moves });
        Dummy.Set(_mission, nameof(IMissionInfo.PlayerEntryPoint), entry);
        // No frame is played here, so the call has to finish without one.
        Assert.Equal(moves, await _service.TryToMoveToSpawnPoint());
        Assert.Equal(moves ? Vector3.One : Vector3.Zero, _hero.Position);
    }
}
