using System.Numerics;
using Skyline.Combat.Equipment;
using Skyline.Configuration.Assets;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units.Creation;
using Skyline.Units.Player;
using Skyline.Utilities.Coroutines;
using Skyline.World.Registry;

namespace Skyline.Missions.Phases.Actions;

/// <summary>What the player carries, the tag of who gets it, and where it ends up beside them.</summary>
public sealed record HandOverActionConfig(EquipmentId EquipmentId, string ReceiverName, Vector3 Place) : IPhaseActionConfig;

/// <summary>Lets what the player carries leap over to a registered object.</summary>
public sealed class HandOverAction(
    HandOverActionConfig config, IGameObjectRegistry registry, IPlayerProvider playerProvider, IEquipmentSetConfig equipment,
    IAssetDatabase assets, IGameObjectFactory factory) : AbstractPhaseAction<HandOverActionConfig>(config)
{
    private const float Seconds = 0.45f;

    /// <summary>No more than its weight allows: thrown higher, it would hang in the air.</summary>
    private const float Height = 0.15f;

    /// <summary>Metres from the player's middle to what he holds out.</summary>
    private const float ArmLength = 0.55f;

    public override void Invoke()
    {
        var player = playerProvider.Player!;
        if (registry.FindGameObjects(Config.ReceiverName).FirstOrDefault() is not { } receiver
            || equipment.GetEquipmentItemConfig(Config.EquipmentId, player.Stats.Preset!.Id!) is not { } item)
        {
            return;
        }

        player.Equipment.Remove(Config.EquipmentId);
        var thing = factory.Instantiate(assets.GetGameObject(item.ObjectAssetId), injectDependencies: false);
        thing.SetParent(receiver, keepWorld: false);
        var middle = player.Body.ColliderCenter;
        var start = receiver.ToLocal(middle + (receiver.Position - middle).Flat().Normalized() * ArmLength);
        Runtime.Current.Coroutines.Start(CoroutineExtention.StartLerp(Seconds, done =>
            thing.LocalPosition = Vector3.Lerp(start, Config.Place, done) + Maths.Up * (4f * Height * done * (1f - done))));
    }
}
