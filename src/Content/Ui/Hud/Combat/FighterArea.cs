using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Units;
using Skyline.Utilities.Screens;

namespace Skyline.Content.Ui.Hud.Combat;

/// <summary>Where a fighter is in the picture, in canvas units from its lower left corner.</summary>
/// <param name="Metre">How long a metre is there.</param>
/// <param name="Body">From his feet to the top of his head.</param>
internal readonly record struct FighterArea(Vector2 Head, float Metre, Rect Body)
{
    /// <summary>From his middle to his elbows, in metres.</summary>
    private const float Breadth = 0.35f;

    private const float HeadTop = 0.25f;

    /// <summary>Null for whoever is out of the picture.</summary>
    public static FighterArea? Find(IUnit unit, Canvas canvas)
    {
        var camera = Runtime.Current.Cameras.Output;
        if (!unit.IsExist || unit.Animator.GetBone(HumanBone.Head) is not { } bone || !camera.Shows(bone.Position))
        {
            return null;
        }

        var head = ToCanvas(bone.Position);
        var metre = Vector2.Distance(head, ToCanvas(bone.Position + camera.Right));
        var (aside, top) = (new Vector2(Breadth * metre, 0f), new Vector2(0f, HeadTop * metre));
        return new FighterArea(head, metre, Rect.Between(ToCanvas(unit.Body.Position) - aside, head + aside + top));

        Vector2 ToCanvas(Vector3 point) => UiUtility.WorldToUISpace(canvas, point, camera).AsVector2() / canvas.PixelsPerUnit;
    }
}
