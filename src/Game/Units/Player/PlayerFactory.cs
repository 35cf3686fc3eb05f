using System.Numerics;
using Skyline.Ai;
using Skyline.Engine.Core.Numerics;
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Features.Heroes;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Effects;
using Skyline.Skills.Graph;
using Skyline.Units.Attributes;
using Skyline.Units.Creation;
using Skyline.Units.Presets;

namespace Skyline.Units.Player;

/// <inheritdoc cref="IPlayerFactory"/>
public sealed class PlayerFactory(
    IUnitFactory unitFactory,
    IPlayerProvider playerProvider,
    IUnitsDatabase unitsDatabase,
    EffectsPoolsManger effectsPoolsManager,
    IHeroSquadConfiguration heroSquadConfiguration,
    IBotTargetsStorage botTargetsStorage,
    ICameraManager cameraManager,
    ISkillContextPool skillContextPool) : IPlayerFactory
{
    private static readonly UnitAttribute[] InitializationAttributes =
        [UnitAttributesUtility.Initialization, UnitAttributesUtility.JustSpawned];

    public void SpawnPlayer(IHeroSquadMember squadMember)
    {
        var preset = PresetOf(squadMember);
        DestroyPlayer(resetCamera: true);
        SpawnPlayer(preset, squadMember, Vector3.Zero, Quaternion.Identity).State.Attributes.TryApply(InitializationAttributes);
    }

    public void RegeneratePlayer(IHeroSquadMember squadMember, Vector3 position, Quaternion rotation)
    {
        // Looked up first, so that a missing preset leaves the current hero alive.
        var preset = PresetOf(squadMember);
        var old = playerProvider.Player!;
        var velocity = old.Body.Velocity;
        var effectPosition = position;
        if (old.Body.Transform is { } body && !(body.Up - Maths.Up).IsZero())
        {
            effectPosition += Maths.Up * (old.Body.Height * 0.5f);
            rotation = Maths.LookRotation(body.Forward.Flat());
        }

        DestroyPlayer(resetCamera: false);

        // What a skill had put on is off by now.
        var equipment = old.Equipment.GetEquipment().ToArray();
        PlayChangeEffect(effectPosition);
        var player = SpawnPlayer(preset, squadMember, position, rotation);
        foreach (var item in equipment)
        {
            player.Equipment.Equip(item);
        }

        player.Body.Velocity = velocity;
    }

    public void DestroyPlayer(bool resetCamera)
    {
        if (!playerProvider.IsPlayerExist)
        {
            return;
        }

        if (resetCamera)
        {
            cameraManager.SetCamera(CameraType.Static);
            cameraManager.CompleteCurrentBlend();
        }

        var player = playerProvider.Player!;
        skillContextPool.Release(player);
        botTargetsStorage.Remove(player);
        player.CombatManager.Clear();

        // A destroyed body is drawn until the frame ends, and the next hero may stand in it already.
        player.Animator.SkinTransform?.IsActive = false;
        player.Body.Destroy();
    }

    private UnitPreset PresetOf(IHeroSquadMember squadMember) => unitsDatabase.Get(squadMember.CharacterId);

    private IUnit SpawnPlayer(UnitPreset preset, IHeroSquadMember squadMember, Vector3 position, Quaternion rotation)
    {
        var player = unitFactory.SpawnPlayer(preset, position, rotation, squadMember.HealthNormalized.Value, squadMember.AttackPower.Value);
        botTargetsStorage.Add(player);
        return player;
    }

    private void PlayChangeEffect(Vector3 position)
    {
        if (heroSquadConfiguration.ChangeEffect is { } effect
            && effectsPoolsManager.RetrieveElement<EffectPoolableElement>(effect) is { } element)
        {
            element.Object.Position = position;
        }
    }
}
