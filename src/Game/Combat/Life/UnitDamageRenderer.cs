using System.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Units;

namespace Skyline.Combat.Life;

/// <inheritdoc cref="IUnitDamageRenderer"/>
public sealed class UnitDamageRenderer : UnitComponent, IUnitDamageRenderer
{
    private const string MaskVariant = "_MaskVariant";

    private UnitDamageStage? _currentDamageStage;

    /// <summary>Null for a model without damage stages.</summary>
    public Renderer? Renderer { get; init; }

    public void SetDamageStage(UnitDamageStage damageStage)
    {
        if (Renderer is null || _currentDamageStage == damageStage)
        {
            return;
        }

        _currentDamageStage = damageStage;
        Renderer.Values.Set(MaskVariant, damageStage switch
        {
            UnitDamageStage.Stage1 => Vector4.UnitX,
            UnitDamageStage.Stage2 => Vector4.UnitY,
            UnitDamageStage.Stage3 => Vector4.UnitZ,
            UnitDamageStage.Stage4 => Vector4.UnitW,
            _ => Vector4.Zero,
        });
    }
}
