namespace Lanterns.Platform;

/// <content>
/// The object's place, size and rotation. x points to the right, y up, z away from the viewer. The z scale can be 0, as
/// for flat figures, so nothing here may divide by it.
/// </content>
public sealed partial class Node
{
    private Vector3 position;
    private Vector3 scale = Vector3.One;
    private Vector3 angles;
    private Quaternion rotation = Quaternion.Identity;
    private Matrix4x4 matrix;

    /// <summary>
    /// What of the matrix is up to date. Most objects only change their place: then the axes stay valid, also those of
    /// everything below.
    /// </summary>
    private bool isPlaceReady, areAxesReady;

    /// <summary>Its place relative to its parent.</summary>
    public Vector3 Position
    {
        get => position;
        set
        {
            if (position != value)
            {
                position = value;
                Moved();
            }
        }
    }

    public float X
    {
        get => position.X;
        set => Position = position with { X = value };
    }

    public float Y
    {
        get => position.Y;
        set => Position = position with { Y = value };
    }

    public float Z
    {
        get => position.Z;
        set => Position = position with { Z = value };
    }

    public Vector3 Scale
    {
        get => scale;
        set
        {
            if (scale != value)
            {
                scale = value;
                Turned();
            }
        }
    }

    /// <summary>Its rotation about x, y and z, in degrees.</summary>
    public Vector3 Angles
    {
        get => angles;
        set
        {
            angles = value;
            Vector3 turns = value * (MathF.PI / 180);
            rotation = Quaternion.CreateFromYawPitchRoll(turns.Y, turns.X, turns.Z);
            Turned();
        }
    }

    public Quaternion Rotation
    {
        get => rotation;
        set
        {
            rotation = value;
            angles = AnglesOf(value);
            Turned();
        }
    }

    public Vector3 WorldPosition
    {
        get => Matrix.Translation;
        set => Position = Parent == null ? value : Parent.FromWorld(value);
    }

    public Quaternion WorldRotation
    {
        get => Parent == null ? rotation : rotation.IsIdentity ? Parent.WorldRotation : Parent.WorldRotation * rotation;
        set => Rotation = Parent == null ? value : Quaternion.Conjugate(Parent.WorldRotation) * value;
    }

    public Vector3 WorldScale
    {
        get => Parent == null ? scale : Parent.WorldScale * scale;
        set => Scale = Parent == null ? value : Divide(value, Parent.WorldScale);
    }

    /// <summary>Converts places from its own space to the world's.</summary>
    public ref readonly Matrix4x4 Matrix
    {
        get
        {
            if (!isPlaceReady)
            {
                Matrix4x4 around = Parent == null ? Matrix4x4.Identity : Parent.Matrix;
                if (!areAxesReady)
                {
                    Turn(around);
                }
                matrix.W = Vector4.Transform(new Vector4(position, 1), around);
                areAxesReady = isPlaceReady = true;
            }
            return ref matrix;
        }
    }

    public Vector3 ToWorld(Vector3 point) => Vector3.Transform(point, Matrix);

    public Vector3 FromWorld(Vector3 point)
    {
        ref readonly Matrix4x4 own = ref Matrix;
        if (own.X == Vector4.UnitX && own.Y == Vector4.UnitY && own.Z == Vector4.UnitZ)
        {
            // Neither it nor anything above it is turned or stretched.
            return point - own.Translation;
        }
        if (Parent != null)
        {
            point = Parent.FromWorld(point);
        }
        point -= position;
        // Most objects are neither turned nor stretched.
        point = rotation.IsIdentity ? point : Vector3.Transform(point, Quaternion.Conjugate(rotation));
        return scale == Vector3.One ? point : Divide(point, scale);
    }

    /// <summary>Turns it so that its z axis points along <paramref name="forward"/>.</summary>
    public void LookAlong(Vector3 forward, Vector3 up)
    {
        Vector3 z = Vector3.Normalize(forward);
        Vector3 x = Vector3.Normalize(Vector3.Cross(up, z));
        Vector3 y = Vector3.Cross(z, x);
        WorldRotation = Quaternion.CreateFromRotationMatrix(new(
            x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1));
    }

    private static Vector3 Divide(Vector3 a, Vector3 b) =>
        new(b.X == 0 ? 0 : a.X / b.X, b.Y == 0 ? 0 : a.Y / b.Y, b.Z == 0 ? 0 : a.Z / b.Z);

    private static Vector3 AnglesOf(Quaternion q)
    {
        float sine = Math.Clamp(2 * (q.W * q.X - q.Y * q.Z), -1, 1);
        return new Vector3(
            MathF.Asin(sine),
            MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y)),
            MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z))) * (180 / MathF.PI);
    }

    private void Turn(in Matrix4x4 around)
    {
        if (rotation.IsIdentity)
        {
            // Most objects aren't turned: they have the same axes as their parent.
            (matrix.X, matrix.Y, matrix.Z) = (around.X * scale.X, around.Y * scale.Y, around.Z * scale.Z);
            return;
        }
        var own = Matrix4x4.CreateFromQuaternion(rotation);
        matrix.X = Vector4.Transform(own.X * scale.X, around);
        matrix.Y = Vector4.Transform(own.Y * scale.Y, around);
        matrix.Z = Vector4.Transform(own.Z * scale.Z, around);
    }

    private void Moved()
    {
        if (isPlaceReady)
        {
            isPlaceReady = false;
            Changes++;
            foreach (Node child in children)
            {
                child.Moved();
            }
        }
    }

    private void Turned()
    {
        if (areAxesReady)
        {
            areAxesReady = isPlaceReady = false;
            Changes++;
            foreach (Node child in children)
            {
                child.Turned();
            }
        }
    }
}
