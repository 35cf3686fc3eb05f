using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Units.Bodies;

namespace Skyline.Movement.Anchors;

/// <summary>Finds the anchors for the player's zips and swings.</summary>
public interface IWebPositionProvider
{
    bool HasZipPoint { get; }

    bool IsEnemyZipPoint { get; }

    /// <summary>Only where there is one. The transform is given only for a single point.</summary>
    (Vector3 Point, SceneObject? Transform, IWebHandle? Handle) CurrentZipPoint { get; }

    void SearchPointForZipping(IUnitBody player);

    void ClearCurrentZipPoint();

    void OnStickInputChange(Vector2 stickDirection);

    WebSwingPoint? GetPointForSwinging(IUnitBody player, WebSwingHand preferredHand);

    void SetConfigurationForUnit(IUnit unit);
}
