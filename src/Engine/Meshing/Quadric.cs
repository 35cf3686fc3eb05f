/*
 * Stores the weighted sum of squared plane distances as the ten coefficients of a quadratic
 * polynomial, so the cost of evaluating a point does not grow with the number of planes. Planes
 * are added one at a time or by merging another quadric, and At evaluates the sum.
 */
using System.Numerics;

namespace Skyline.Engine.Meshing;

/// <summary>The summed squared distances to a set of planes.</summary>
internal struct Quadric
{
    private double _xx, _xy, _xz, _yy, _yz, _zz, _x, _y, _z, _one;

    public void Add(Vector3 normal, Vector3 point, double weight)
    {
        // The normal must have unit length for the result to be a true squared distance. The plane
        // y = 2 gives d = -2, hence _yy = 1, _y = -2 and _one = 4.
        double x = normal.X, y = normal.Y, z = normal.Z, d = -Vector3.Dot(normal, point);
        _xx += weight * x * x;
        _xy += weight * x * y;
        _xz += weight * x * z;
        _yy += weight * y * y;
        _yz += weight * y * z;
        _zz += weight * z * z;
        _x += weight * x * d;
        _y += weight * y * d;
        _z += weight * z * d;
        _one += weight * d * d;
    }

    public void Add(in Quadric other)
    {
        _xx += other._xx;
        _xy += other._xy;
        _xz += other._xz;
        _yy += other._yy;
        _yz += other._yz;
        _zz += other._zz;
        _x += other._x;
        _y += other._y;
        _z += other._z;
        _one += other._one;
    }

    public readonly double At(Vector3 point)
    {
        double x = point.X, y = point.Y, z = point.Z;
        // For that plane, y = 5 gives 5 * (5 - 4) + 4 = 9, the square of 3.
        return x * (_xx * x + 2 * (_xy * y + _xz * z + _x)) + y * (_yy * y + 2 * (_yz * z + _y)) + z * (_zz * z + 2 * _z) + _one;
    }
}
